import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON vers TypeScript – Générer des interfaces',
    description: 'Générez des interfaces TypeScript à partir d’un objet JSON. Vos données restent sur votre appareil.',
    keywords: ['JSON vers TypeScript', 'interface TypeScript', 'types JSON', 'générer des interfaces'],
  },
  rootName: 'Nom de l’interface racine',
  input: 'Entrée JSON',
  convert: 'Convertir en TypeScript',
  output: 'Sortie TypeScript',
  outputHint: 'Les interfaces TypeScript s’afficheront ici…',
  blank: 'Saisissez d’abord du JSON',
  invalid: 'JSON non valide\u00A0: {reason}',
} satisfies Texts;
