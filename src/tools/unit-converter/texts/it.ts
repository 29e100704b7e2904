import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore di unità – 234 unità e 100 calcolatori',
    description:
      'Converti lunghezza, peso, temperatura, potenza e altro, con calcolatori per la vita quotidiana, il raffreddamento e i data center.',
    keywords: [
      'convertitore di unità',
      'convertitore di misure',
      'calcolatore kVA',
      'tonnellata di refrigerazione',
      'calcolatore PUE',
    ],
  },
} satisfies Texts;
