import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Crop Image – Free or Fixed Aspect Ratio',
    description: 'Drag to crop a picture freely or to 1:1, 4:3 and other ratios, and save it in the format you need.',
    keywords: ['crop image', 'image cropper', 'crop photo', 'aspect ratio'],
  },
} satisfies Texts;
