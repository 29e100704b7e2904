import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Encodeur et décodeur escape – escape() de JavaScript',
    description: 'Encodez du texte en %XX et %uXXXX comme la fonction escape() de JavaScript, ou décodez-le.',
    keywords: ['escape JavaScript', 'unescape', "caractères d'échappement", 'encodage %u'],
  },
} satisfies Texts;
