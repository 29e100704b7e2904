import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Bildgröße ändern – Ändern der Bildabmessungen',
    description:
      'Ändern Sie Breite und Höhe eines Bildes, auf Wunsch mit festem Seitenverhältnis, und wählen Sie das Ausgabeformat.',
    keywords: ['Bildgröße ändern', 'Bild skalieren', 'Bild verkleinern', 'Bildmaße ändern'],
  },
  width: 'Breite (Pixel)',
  height: 'Höhe (Pixel)',
  keepAspect: 'Original-Aspektverhältnis beibehalten',
  quality: 'Ausgabequalität: {percent}%',
  resize: 'Bildgröße ändern',
  resizing: 'Größenanpassung…',
  outOfBounds:
    'Breite und Höhe müssen jeweils zwischen 1 und 12000 Pixeln liegen, mit insgesamt höchstens 40 Millionen Pixeln.',
  failed: 'Die Bildgröße konnte nicht geändert werden. Verringern Sie die Ausgabegröße und versuchen Sie es erneut.',
  preview: 'Vorschau des Bildes in neuer Größe',
} satisfies Texts;
