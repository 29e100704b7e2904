import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Image to PDF – Convert JPG, PNG and WebP',
    description: 'Put JPG, PNG or WebP images in order and save them as one PDF. The images stay on your device.',
    keywords: ['image to PDF', 'JPG to PDF', 'PNG to PDF', 'photos to PDF'],
  },
} satisfies Texts;
