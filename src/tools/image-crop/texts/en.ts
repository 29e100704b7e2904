const texts = {
  head: {
    title: 'Crop Image – Free or Fixed Aspect Ratio',
    description: 'Drag to crop an image freely or to 1:1, 4:3, or 16:9, and save it as JPEG, PNG, or WebP.',
    keywords: ['crop image', 'image cropper', 'crop photo', 'aspect ratio'],
  },
  caption: 'Drag to select the crop area',
  area: 'Image crop area. Drag to select, or use the numeric fields below.',
  aspectRatio: 'Aspect ratio',
  free: 'Free',
  width: 'Width',
  height: 'Height',
  crop: 'Crop image',
  cropping: 'Cropping…',
  failed: 'The image could not be cropped. Select the crop area again and retry.',
  preview: 'Cropped image preview',
};

export type Texts = typeof texts;
export default texts;
