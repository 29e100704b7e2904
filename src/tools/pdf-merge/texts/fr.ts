import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Fusionner des PDF – Réunir plusieurs fichiers en un seul',
    description:
      'Ordonnez des fichiers PDF et réunissez-les en un seul document. Vos fichiers restent sur votre appareil.',
    keywords: ['fusionner des PDF', 'assembler des PDF', 'fusion de PDF', 'regrouper des PDF'],
  },
} satisfies Texts;
