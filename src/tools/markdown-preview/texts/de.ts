import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Markdown-Vorschau – das Ergebnis schon beim Schreiben',
    description:
      'Schreiben Sie Markdown und sehen Sie sofort das formatierte Ergebnis. Ihr Text bleibt auf Ihrem Gerät.',
    keywords: ['Markdown-Vorschau', 'Markdown online', 'Markdown in HTML', 'Markdown anzeigen'],
  },
  loadSample: 'Beispiel laden',
  copy: 'HTML kopieren',
  copied: 'Kopiert ✓',
  placeholder: 'Geben Sie Ihren Markdown-Text ein...',
  preview: 'Vorschau',
  emptyHint: 'Die Vorschau erscheint hier …',
  imageMarker: 'Externes Bild nicht geladen',
  failed: 'Für diesen Text ist keine Vorschau möglich. Versuchen Sie es mit einem kürzeren Abschnitt.',
} satisfies Texts;
