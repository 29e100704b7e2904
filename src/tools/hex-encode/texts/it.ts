import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hex Encoder and Decoder – Text to Hexadecimal',
    description: 'Turn text into hexadecimal and hexadecimal back into text.',
    keywords: ['hex encoder', 'hex decoder', 'text to hex', 'hex to text'],
  },
  decode: {
    inputLabel: 'Stringa esadecimale',
    placeholder: 'Inserisci una stringa esadecimale, ad es. 48 65 6C 6C 6F…',
    failure: 'Decodifica non riuscita: la stringa esadecimale non è valida',
  },
} satisfies Texts;
