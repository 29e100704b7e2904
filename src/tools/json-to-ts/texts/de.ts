import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON in TypeScript – Interfaces erzeugen',
    description:
      'Erzeugen Sie aus einem JSON-Objekt die passenden TypeScript-Interfaces. Ihre Daten bleiben auf Ihrem Gerät.',
    keywords: ['JSON in TypeScript', 'TypeScript-Interface', 'JSON-Typen', 'Interfaces generieren'],
  },
} satisfies Texts;
