import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Wortzähler – Wörter, Zeichen und Lesezeit',
    description:
      'Zählen Sie Wörter, Zeichen, Sätze und Absätze eines Textes und erfahren Sie, wie lange das Lesen dauert.',
    keywords: ['Wörter zählen', 'Zeichen zählen', 'Zeichenzähler', 'Lesezeit berechnen'],
  },
  inputLabel: 'Text einfügen oder eingeben',
  placeholder:
    'Tippen Sie hier Ihren Text ein oder fügen Sie ihn ein – die Statistiken werden in Echtzeit aktualisiert...',
  figures: {
    chars: 'Zeichen',
    charsNoSpace: 'Ohne Leerzeichen',
    words: 'Wörter',
    sentences: 'Sätze',
    paragraphs: 'Absätze',
    lines: 'Zeilen',
    readingTime: 'Lesedauer',
  },
} satisfies Texts;
