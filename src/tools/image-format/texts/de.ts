import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Image Format Converter – PNG, JPEG and WebP',
    description: 'Convert pictures between PNG, JPEG and WebP. The images stay on your device.',
    keywords: ['image converter', 'PNG to JPEG', 'JPEG to WebP', 'WebP to PNG'],
  },
} satisfies Texts;
