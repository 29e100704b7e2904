import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Wortzähler – Wörter, Zeichen und Lesezeit',
    description:
      'Zählen Sie Wörter, Zeichen, Sätze und Absätze eines Textes und erfahren Sie, wie lange das Lesen dauert.',
    keywords: ['Wörter zählen', 'Zeichen zählen', 'Zeichenzähler', 'Lesezeit berechnen'],
  },
} satisfies Texts;
