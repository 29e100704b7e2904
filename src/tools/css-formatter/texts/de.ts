import type {Texts} from './en.ts';

export default {
  head: {
    title: 'CSS-Formatter – CSS formatieren und minimieren online',
    description: 'Formatieren Sie CSS mit sauberer Einrückung oder minimieren Sie es. Ihr Code bleibt auf Ihrem Gerät.',
    keywords: ['CSS formatieren', 'CSS minimieren', 'CSS-Beautifier', 'CSS einrücken'],
  },
} satisfies Texts;
