import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Textvergleich – Unterschiede zwischen zwei Texten',
    description: 'Vergleichen Sie zwei Texte Zeile für Zeile und sehen Sie, was hinzugekommen und was weggefallen ist.',
    keywords: ['Textvergleich', 'Texte vergleichen', 'Unterschiede finden', 'Diff-Tool'],
  },
  original: {label: 'Originaler Text', placeholder: 'Originaltext einfügen...'},
  changed: {label: 'Geänderter Text', placeholder: 'Geänderter Text einfügen...'},
  hint: 'Der Vergleich aktualisiert sich automatisch, sobald sich eine der Seiten ändert.',
  clearBoth: 'Beide leeren',
  tooManyLines: 'Jede Seite unterstützt bis zu 1.000 Zeilen.',
} satisfies Texts;
