import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Markdown Preview – See It While You Write',
    description: 'Write Markdown and see the formatted result at once. Your text stays on your device.',
    keywords: ['Markdown preview', 'Markdown editor', 'Markdown to HTML', 'Markdown viewer'],
  },
} satisfies Texts;
