import type {Texts} from './en.ts';

export default {
  head: {
    title: 'CSS-Formatter – CSS formatieren und minimieren online',
    description: 'Formatieren Sie CSS mit sauberer Einrückung oder minimieren Sie es. Ihr Code bleibt auf Ihrem Gerät.',
    keywords: ['CSS formatieren', 'CSS minimieren', 'CSS-Beautifier', 'CSS einrücken'],
  },
  inputLabel: 'CSS einfügen',
  placeholder: 'Fügen Sie Ihren CSS-Code hier ein...',
  blankInput: 'Geben Sie einige CSS-Code ein',
} satisfies Texts;
