import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertisseur d’unités – 234 unités et 100 calculateurs',
    description:
      'Convertissez longueurs, masses, températures, puissances et autres, avec des calculateurs pour le quotidien, le refroidissement et les centres de données.',
    keywords: [
      "convertisseur d'unités",
      'convertisseur de mesures',
      'calculateur de kVA',
      'tonne de réfrigération',
      'calculateur de PUE',
    ],
  },
} satisfies Texts;
