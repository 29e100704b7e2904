import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertisseur Unicode – Texte en \\uXXXX et inversement',
    description: 'Convertissez du texte en séquences \\uXXXX, et ces séquences en texte.',
    keywords: ['convertisseur Unicode', 'échappement Unicode', 'séquence \\u', 'Unicode en texte'],
  },
  decode: {
    inputLabel: 'Chaîne Unicode',
    placeholder: 'Saisissez une chaîne Unicode au format \\u…',
    failure: 'Échec du décodage : ce n’est pas une chaîne Unicode valide',
  },
} satisfies Texts;
