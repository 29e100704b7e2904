import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Komprimiere ein Foto auf eine gewünschte Größe',
    description:
      'Bringen Sie ein Foto unter 200 KB, 500 KB, 1 MB oder Ihre eigene Zielgröße oder wählen Sie Format und Qualität selbst.',
    keywords: [
      'Foto komprimieren',
      'Bild komprimieren',
      'Bild auf 200 KB verkleinern',
      'Bild auf 500 KB verkleinern',
      'Dateigröße verringern',
      'Zielgröße',
    ],
  },
} satisfies Texts;
