import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID Generator – Random v4 UUIDs in Bulk',
    description: 'Generate random version 4 UUIDs, one or many at once: with dashes, without them, or in upper case.',
    keywords: ['UUID generator', 'GUID generator', 'UUID v4', 'random UUID'],
  },
  heading: 'UUIDs générés',
  copyAll: 'Copier tout',
  generating: 'Génération des UUIDs…',
  formats: {
    default: 'Standard',
    'no-dash': 'Sans tirets',
    upper: 'Majuscules',
  },
  count: 'Compteur : {count}',
  generate: 'Générer {count} nouveaux UUID',
  note: 'Généré dans votre navigateur avec {call}',
} satisfies Texts;
