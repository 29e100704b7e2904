import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore Unicode – Da testo a \\uXXXX e viceversa',
    description: 'Converti un testo in sequenze \\uXXXX e le sequenze di nuovo in testo.',
    keywords: ['convertitore Unicode', 'escape Unicode', 'sequenza \\u', 'da Unicode a testo'],
  },
} satisfies Texts;
