import type {Texts} from './en.ts';

export default {
  head: {
    title: 'CSS Formatter – Beautify and Minify',
    description: 'Format or minify CSS with clean indentation. Your code stays on your device.',
    keywords: ['CSS formatter', 'CSS beautifier', 'minify CSS', 'format CSS'],
  },
} satisfies Texts;
