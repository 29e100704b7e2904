import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Farbkonverter – HEX, RGB, HSL',
    description: 'Konvertieren zwischen HEX, RGB und HSL Farbformaten mit Live-Vorschau.',
    keywords: ['Farbkonverter', 'HEX in RGB', 'RGB in HSL', 'Farbformat-Konverter'],
  },
  pickColor: 'Eine Farbe auswählen',
} satisfies Texts;
