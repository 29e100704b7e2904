import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, emoji and all other Unicode characters included. Runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  decode: {
    inputLabel: 'Cadena Base64',
    placeholder: 'Pega la cadena Base64 que quieres decodificar…',
    failure: 'No se ha podido decodificar: la cadena Base64 no es válida',
  },
} satisfies Texts;
