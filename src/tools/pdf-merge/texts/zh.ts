import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Merge PDF – Combine Several PDFs into One',
    description: 'Put PDF files in order and combine them into one document. The files stay on your device.',
    keywords: ['merge PDF', 'combine PDFs', 'PDF merger', 'join PDF files'],
  },
} satisfies Texts;
