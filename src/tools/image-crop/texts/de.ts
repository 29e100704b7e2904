import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Bild ausschneiden online – kostenloser Foto-Ausschnitt-Editor',
    description:
      'Schneiden Sie ein Bild durch Ziehen zu, frei oder im Format 1:1, 4:3 oder 16:9, und speichern Sie es als JPEG, PNG oder WebP.',
    keywords: ['Bild zuschneiden', 'Bild beschneiden', 'Foto zuschneiden', 'Seitenverhältnis'],
  },
  caption: 'Ziehen, um den Ausschnittsbereich auszuwählen',
  area: 'Bereich des auszuschneidenden Bildes. Ziehen Sie, um den Bereich auszuwählen, oder verwenden Sie die Zahlenfelder unten.',
  aspectRatio: 'Verhältnis',
  free: 'Frei',
  width: 'Width',
  height: 'Height',
  crop: 'Bild ausschneiden',
  cropping: 'Ausschnitt bearbeiten…',
  failed: 'Das Bild konnte nicht ausgeschnitten werden. Wählen Sie den Ausschnitt erneut und versuchen Sie es erneut.',
  preview: 'Vorschau des ausgeschnittenen Bildes',
} satisfies Texts;
