import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore di timestamp – Da Unix a data e viceversa',
    description: 'Converti i timestamp Unix in date e le date in timestamp, in secondi o millisecondi.',
    keywords: ['timestamp Unix', 'convertitore di timestamp', 'convertitore epoch', 'da timestamp a data'],
  },
} satisfies Texts;
