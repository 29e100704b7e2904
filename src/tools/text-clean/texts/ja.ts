import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Text Cleaner – Remove Duplicates and Sort Lines',
    description: 'Remove duplicate and empty lines, trim spaces, and sort the lines of a list.',
    keywords: ['text cleaner', 'remove duplicate lines', 'sort lines', 'trim whitespace'],
  },
} satisfies Texts;
