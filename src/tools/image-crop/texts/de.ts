import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Bild ausschneiden online – kostenloser Foto-Ausschnitt-Editor',
    description:
      'Schneiden Sie ein Bild durch Ziehen zu, frei oder im Format 1:1, 4:3 oder 16:9, und speichern Sie es als JPEG, PNG oder WebP.',
    keywords: ['Bild zuschneiden', 'Bild beschneiden', 'Foto zuschneiden', 'Seitenverhältnis'],
  },
} satisfies Texts;
