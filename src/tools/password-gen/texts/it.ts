import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generatore di password – Password casuali e sicure',
    description: 'Genera sul tuo dispositivo password casuali e sicure, con la lunghezza e i caratteri che preferisci.',
    keywords: ['generatore di password', 'password casuale', 'password complessa', 'password sicura'],
  },
} satisfies Texts;
