import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL Formatter – Readable Queries',
    description: 'Format SQL queries for your dialect with the indentation you prefer.',
    keywords: ['SQL formatter', 'SQL beautifier', 'format SQL', 'SQL indent'],
  },
} satisfies Texts;
