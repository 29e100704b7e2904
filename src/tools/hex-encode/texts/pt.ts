import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hex Encoder and Decoder – Text to Hexadecimal',
    description: 'Turn text into hexadecimal and hexadecimal back into text.',
    keywords: ['hex encoder', 'hex decoder', 'text to hex', 'hex to text'],
  },
  decode: {
    inputLabel: 'Cadeia hexadecimal',
    placeholder: 'Introduza uma cadeia hexadecimal, p. ex. 48 65 6C 6C 6F…',
    failure: 'Não foi possível descodificar: a cadeia hexadecimal não é válida',
  },
} satisfies Texts;
