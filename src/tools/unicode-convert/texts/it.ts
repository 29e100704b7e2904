import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore Unicode – Da testo a \\uXXXX e viceversa',
    description: 'Converti un testo in sequenze \\uXXXX e le sequenze di nuovo in testo.',
    keywords: ['convertitore Unicode', 'escape Unicode', 'sequenza \\u', 'da Unicode a testo'],
  },
  decode: {
    inputLabel: 'Stringa Unicode',
    placeholder: 'Inserisci una stringa Unicode in formato \\u…',
    failure: 'Decodifica non riuscita: la stringa Unicode non è valida',
  },
} satisfies Texts;
