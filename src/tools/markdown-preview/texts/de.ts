import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Markdown-Vorschau – das Ergebnis schon beim Schreiben',
    description:
      'Schreiben Sie Markdown und sehen Sie sofort das formatierte Ergebnis. Ihr Text bleibt auf Ihrem Gerät.',
    keywords: ['Markdown-Vorschau', 'Markdown online', 'Markdown in HTML', 'Markdown anzeigen'],
  },
} satisfies Texts;
