/*
 * German wording of the A4 ID card tool, in the formal address, as plain data under the keys of
 * the English texts. The import is of a type and vanishes on compiling, so no English wording is
 * loaded along with it.
 */
import type {Texts} from './en.ts';

/**
 * `sides` runs front then back and `corners` clockwise from the top left. Both are typed as
 * `string[]`, so a swapped or lost entry still compiles. The limits in `readError` are written out
 * by hand: 25 MiB is 25 × 1,048,576 = 26,214,400 bytes, the largest size that `isCardPhoto` is
 * tested to take.
 */
export default {
  head: {
    title: 'Ausweis auf A4',
    description:
      'Beide Ausweisseiten ausrichten, den Zweck als Wasserzeichen ergänzen und in Originalgröße auf eine A4-Seite drucken.',
    keywords: [
      'Personalausweis',
      'Identitätsnachweis',
      'A4',
      'Vorder- und Rückseite',
      'Ausweiskopie',
      'PDF',
      'Wasserzeichen',
    ],
  },
  sides: ['Vorderseite', 'Rückseite'],
  photos: 'Ausweisfotos',
  pick: 'Foto wählen',
  change: 'Ersetzen',
  shoot: 'Kamera',
  swap: 'Seiten tauschen',
  adjust: 'Ecken ausrichten',
  guide:
    'Ziehen Sie jeden Punkt auf eine Ecke des Ausweises, oder tippen Sie erst auf den Punkt und dann auf die Ecke. Mit den Pfeiltasten korrigieren Sie fein nach.',
  corners: ['Oben links', 'Oben rechts', 'Unten rechts', 'Unten links'],
  rotate: 'Rechts drehen',
  preview: 'A4-Druckvorschau',
  watermark: 'Zweck als Wasserzeichen (optional)',
  placeholder: 'z. B. Nur für die Anmeldung',
  print: 'Auf A4 in Originalgröße (100 %) drucken.',
  measure: 'Jede Seite misst 85,60 × 53,98 mm',
  make: 'A4-PDF erstellen',
  busy: 'Wird verarbeitet…',
  adjustSide: 'Anpassen:',
  capture: 'Foto aufnehmen',
  cancel: 'Kamera schließen',
  cameraError:
    'Die Kamera konnte nicht geöffnet werden. Prüfen Sie die Kameraberechtigung oder wählen Sie ein vorhandenes Foto aus.',
  readError:
    'Wählen Sie ein unterstütztes JPG-, PNG-, WebP- oder HEIC-Bild mit höchstens 25 MiB und 40 Megapixeln pro Foto aus.',
  pdfError: 'Das PDF konnte nicht erstellt werden. Prüfen Sie den freien Arbeitsspeicher und versuchen Sie es erneut.',
  needTwo: 'Wählen Sie für jede Seite ein Foto aus.',
  available: 'Ihr A4-PDF ist fertig.',
  readingShared: 'Geteilte Fotos werden gelesen…',
  sharedError: 'Die geteilten Fotos konnten nicht gelesen werden. Wählen Sie sie erneut aus.',
} satisfies Texts;
