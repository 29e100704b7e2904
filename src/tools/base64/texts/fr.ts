import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, emoji and all other Unicode characters included. Runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  decode: {
    inputLabel: 'Chaîne Base64',
    placeholder: 'Saisissez la chaîne Base64 à décoder…',
    failure: 'Échec du décodage : ce n’est pas une chaîne Base64 valide',
  },
} satisfies Texts;
