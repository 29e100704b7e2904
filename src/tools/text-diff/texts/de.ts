import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Textvergleich – Unterschiede zwischen zwei Texten',
    description: 'Vergleichen Sie zwei Texte Zeile für Zeile und sehen Sie, was hinzugekommen und was weggefallen ist.',
    keywords: ['Textvergleich', 'Texte vergleichen', 'Unterschiede finden', 'Diff-Tool'],
  },
} satisfies Texts;
