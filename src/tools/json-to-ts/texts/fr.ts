import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON vers TypeScript – Générer des interfaces',
    description: 'Générez des interfaces TypeScript à partir d’un objet JSON. Vos données restent sur votre appareil.',
    keywords: ['JSON vers TypeScript', 'interface TypeScript', 'types JSON', 'générer des interfaces'],
  },
} satisfies Texts;
