import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Photo Redaction & Collage',
    description: 'Cover private details, add a text watermark or stitch screenshots into one image.',
  },
} satisfies Texts;
