import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, emoji and all other Unicode characters included. Runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  decode: {
    inputLabel: 'Stringa Base64',
    placeholder: 'Inserisci la stringa Base64 da decodificare…',
    failure: 'Decodifica non riuscita: la stringa Base64 non è valida',
  },
} satisfies Texts;
