import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hex Encoder and Decoder – Text to Hexadecimal',
    description: 'Turn text into hexadecimal and hexadecimal back into text.',
    keywords: ['hex encoder', 'hex decoder', 'text to hex', 'hex to text'],
  },
  decode: {
    inputLabel: 'Chaîne hexadécimale',
    placeholder: 'Saisissez une chaîne hexadécimale, p. ex. 48 65 6C 6C 6F…',
    failure: 'Échec du décodage : ce n’est pas une chaîne hexadécimale valide',
  },
} satisfies Texts;
