import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Diviser un PDF – Extraire des pages',
    description:
      'Divisez un PDF page par page ou par plages de pages, et enregistrez le tout dans un ZIP. Le fichier reste sur votre appareil.',
    keywords: ['diviser un PDF', 'découper un PDF', 'extraire des pages PDF', 'séparer un PDF'],
  },
} satisfies Texts;
