const texts = {
  head: {
    title: 'Crop Image – Free or Fixed Aspect Ratio',
    description: 'Drag to crop an image freely or to 1:1, 4:3, or 16:9, and save it as JPEG, PNG, or WebP.',
    keywords: ['crop image', 'image cropper', 'crop photo', 'aspect ratio'],
  },
};

export type Texts = typeof texts;
export default texts;
