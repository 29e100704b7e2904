import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Text Diff – Compare Two Texts',
    description: 'Compare two texts line by line and see what was added and what was removed.',
    keywords: ['text diff', 'compare texts', 'text compare', 'find differences'],
  },
} satisfies Texts;
