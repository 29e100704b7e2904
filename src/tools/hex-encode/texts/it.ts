import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codifica e decodifica esadecimale – Da testo a hex',
    description: 'Converti un testo in esadecimale e l’esadecimale di nuovo in testo.',
    keywords: ['codifica esadecimale', 'decodifica esadecimale', 'da testo a esadecimale', 'da esadecimale a testo'],
  },
  decode: {
    inputLabel: 'Stringa esadecimale',
    placeholder: 'Inserisci una stringa esadecimale, ad es. 48 65 6C 6C 6F…',
    failure: 'Decodifica non riuscita: la stringa esadecimale non è valida',
  },
} satisfies Texts;
