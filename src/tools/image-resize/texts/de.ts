import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Bildgröße ändern – Ändern der Bildabmessungen',
    description:
      'Ändern Sie Breite und Höhe eines Bildes, auf Wunsch mit festem Seitenverhältnis, und wählen Sie das Ausgabeformat.',
    keywords: ['Bildgröße ändern', 'Bild skalieren', 'Bild verkleinern', 'Bildmaße ändern'],
  },
} satisfies Texts;
