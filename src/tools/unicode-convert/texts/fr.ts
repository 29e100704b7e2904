import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertisseur Unicode – Texte en \\uXXXX et inversement',
    description: 'Convertissez du texte en séquences \\uXXXX, et ces séquences en texte.',
    keywords: ['convertisseur Unicode', 'échappement Unicode', 'séquence \\u', 'Unicode en texte'],
  },
} satisfies Texts;
