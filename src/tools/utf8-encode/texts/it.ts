import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codifica e decodifica UTF-8 – Da testo a byte',
    description: 'Visualizza in esadecimale i byte UTF-8 di un testo o riconverti i byte esadecimali in testo.',
    keywords: ['codifica UTF-8', 'decodifica UTF-8', 'da testo a byte', 'UTF-8 esadecimale'],
  },
  decode: {
    inputLabel: 'Sequenza di byte UTF-8',
    placeholder: 'Inserisci i byte in esadecimale, ad es. 48 65 6C 6C 6F…',
    failure: 'Decodifica non riuscita: la sequenza di byte UTF-8 non è valida',
  },
} satisfies Texts;
