import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Word Counter – Words, Characters and Reading Time',
    description: 'Count the words, characters, sentences and paragraphs of a text and see how long it takes to read.',
    keywords: ['word counter', 'character count', 'reading time', 'sentence counter'],
  },
} satisfies Texts;
