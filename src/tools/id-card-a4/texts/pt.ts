import type {Texts} from './en.ts';

export default {
  head: {
    title: 'ID Card on A4',
    description: 'Align both sides of a card, add a purpose watermark, and print at actual size on one A4 page.',
    keywords: ['ID card', 'identity', 'A4', 'front and back', 'photocopy', 'PDF', 'watermark'],
  },
} satisfies Texts;
