import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Compress a Photo to a Target Size',
    description:
      'Bring a photo under 200 KB, 500 KB, 1 MB or a size of your own, or set the quality for JPEG, PNG and WebP yourself.',
    keywords: [
      'compress photo',
      'image compressor',
      'compress to 200 KB',
      'compress to 500 KB',
      'reduce image size',
      'target size',
    ],
  },
} satisfies Texts;
