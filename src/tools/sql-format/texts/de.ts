import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL-Formatierer – lesbare Abfragen',
    description: 'Formatieren Sie SQL-Abfragen passend zu Ihrem Dialekt und mit der gewünschten Einrückung.',
    keywords: ['SQL formatieren', 'SQL-Formatter', 'SQL-Beautifier', 'SQL einrücken'],
  },
} satisfies Texts;
