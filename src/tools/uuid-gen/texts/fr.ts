import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Générateur d’UUID – Des UUID v4 aléatoires en série',
    description: 'Générez un ou plusieurs UUID aléatoires de version 4, avec tirets, sans tirets ou en majuscules.',
    keywords: ["générateur d'UUID", 'générateur de GUID', 'UUID v4', 'UUID aléatoire'],
  },
  heading: 'UUIDs générés',
  copyAll: 'Copier tout',
  generating: 'Génération des UUIDs…',
  formats: {
    default: 'Standard',
    'no-dash': 'Sans tirets',
    upper: 'Majuscules',
  },
  count: 'Compteur : {count}',
  generate: 'Générer {count} nouveaux UUID',
  note: 'Généré dans votre navigateur avec {call}',
} satisfies Texts;
