import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hex Encoder and Decoder – Text to Hexadecimal',
    description: 'Turn text into hexadecimal and hexadecimal back into text.',
    keywords: ['hex encoder', 'hex decoder', 'text to hex', 'hex to text'],
  },
} satisfies Texts;
