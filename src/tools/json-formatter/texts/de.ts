import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON-Formatierer – formatieren, minimieren, prüfen',
    description:
      'Formatieren, minimieren und prüfen Sie JSON oder wandeln Sie es in CSV oder YAML um. Ihre Daten bleiben auf Ihrem Gerät.',
    keywords: ['JSON formatieren', 'JSON-Formatter', 'JSON prüfen', 'JSON in CSV', 'JSON in YAML'],
  },
} satisfies Texts;
