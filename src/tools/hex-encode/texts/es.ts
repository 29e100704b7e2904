import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hex Encoder and Decoder – Text to Hexadecimal',
    description: 'Turn text into hexadecimal and hexadecimal back into text.',
    keywords: ['hex encoder', 'hex decoder', 'text to hex', 'hex to text'],
  },
  decode: {
    inputLabel: 'Cadena hexadecimal',
    placeholder: 'Escribe una cadena hexadecimal, p. ej., 48 65 6C 6C 6F…',
    failure: 'No se ha podido decodificar: la cadena hexadecimal no es válida',
  },
} satisfies Texts;
