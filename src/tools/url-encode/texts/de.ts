import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL-Encoder/Decoder – Sonderzeichen in URLs',
    description:
      'Kodieren Sie Sonderzeichen für die Verwendung in einer URL oder machen Sie prozentkodierten Text wieder lesbar.',
    keywords: ['URL kodieren', 'URL dekodieren', 'URL-Encoder', 'Prozentkodierung'],
  },
} satisfies Texts;
