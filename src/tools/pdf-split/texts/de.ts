import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Split PDF – Extract Pages and Ranges',
    description:
      'Split a PDF into single pages or page ranges and save the parts as a ZIP. The file stays on your device.',
    keywords: ['split PDF', 'PDF splitter', 'extract PDF pages', 'separate PDF'],
  },
} satisfies Texts;
