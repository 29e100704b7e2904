/*
 * Holds the German wording for saving, sharing, renaming and previewing files, as one plain object
 * in the shape that the English texts set. The import is of a type alone and vanishes when
 * compiled, so these texts load without the English ones.
 */
import type {Texts} from './en.ts';

/**
 * `satisfies` at the end makes a missing or misspelt key a compile error, but says nothing about
 * the wording. The limits in `readFailed` (20 images, 25 MiB, 40 megapixels, 100 MiB) are plain
 * text and must be changed by hand in each language.
 */
export default {
  saveImage: 'Bild speichern',
  shareImage: 'Bild teilen',
  savePdf: 'PDF speichern',
  sharePdf: 'PDF teilen',
  panel: {
    saving: 'Speichern...',
    sharing: 'Wird geteilt…',
    saveFailed: 'Die Datei konnte nicht gespeichert werden. Versuche es erneut.',
    shareFailed: 'Die Datei konnte nicht geteilt werden. Versuche es erneut.',
    shareReady: 'Die Datei ist bereit. Klicke erneut auf Teilen.',
    unsupported: 'Das Gerät kann diesen Dateityp nicht teilen. Du kannst die Datei speichern.',
  },
  rename: {
    name: 'Dateiname',
    invalid: 'Verwende einen kürzeren Dateinamen ohne Pfadsymbole oder Steuerzeichen.',
  },
  preview: {
    image: 'Bildvorschau',
    pdf: 'PDF-Vorschau',
    close: 'Schließen',
    previous: 'Zurück',
    next: 'Weiter',
    page: 'Page {page} of {count}',
    unavailable: 'Die Vorschau ist nicht verfügbar. Du kannst die Datei dennoch speichern oder teilen.',
  },
  sharedImages: {
    reading: 'Lese die geteilten Bilder…',
    readFailed:
      'Die geteilten Bilder konnten nicht gelesen werden. Wählen Sie bis zu 20 Bilder mit jeweils höchstens 25 MiB und 40 Megapixeln sowie insgesamt höchstens 100 MiB.',
    otherUses: 'Andere Anwendungsmöglichkeiten der gemeinsam verwendeten Originaldateien',
    links: {
      'id-card-a4': 'Legen Sie beide Seiten auf eine A4-Seite',
      'image-privacy': 'Schwärzen, Wasserzeichen oder zusammenfügen',
      'image-compress': 'Komprimiere die ursprünglichen Bilder',
      'image-to-pdf': 'Erstelle aus den ursprünglichen Bildern ein PDF',
    },
  },
} satisfies Texts;
