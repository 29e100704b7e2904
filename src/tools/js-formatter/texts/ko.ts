import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS/HTML Formatter – Beautify and Minify',
    description: 'Format or minify JavaScript and HTML. Your code stays on your device.',
    keywords: ['JavaScript formatter', 'HTML formatter', 'JS beautifier', 'minify JavaScript'],
  },
} satisfies Texts;
