import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UTF-8 Encoder and Decoder – Text to Bytes',
    description: 'See the UTF-8 bytes of a text in hexadecimal, or turn such bytes back into text.',
    keywords: ['UTF-8 encoder', 'UTF-8 decoder', 'text to bytes', 'UTF-8 hex'],
  },
  decode: {
    inputLabel: 'Secuencia de bytes UTF-8',
    placeholder: 'Escribe bytes en hexadecimal, p. ej., 48 65 6C 6C 6F…',
    failure: 'No se ha podido decodificar: la secuencia de bytes UTF-8 no es válida',
  },
} satisfies Texts;
