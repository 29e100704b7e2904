const texts = {
  head: {
    title: 'Image Format Converter – PNG, JPEG, and WebP',
    description: 'Convert images between PNG, JPEG, and WebP. The images stay on your device.',
    keywords: ['image converter', 'PNG to JPEG', 'JPEG to WebP', 'WebP to PNG'],
  },
  prompt: 'Drop an image here or choose a file from your device',
  hint: 'JPEG, PNG, WebP, GIF and BMP · Up to 25 MB',
  choose: 'Choose image',
  tooLarge: 'The maximum image size is 25 MB.',
  notAnImage: 'Choose an image file.',
  tooManyPixels: 'Images must not exceed 40 million pixels.',
  failed: 'Could not convert this image. Choose another image or format and try again.',
  target: 'Target Format',
  convert: 'Convert',
  originalFormat: 'Original Format',
  originalSize: 'Original Size',
  converted: 'Converted size: {format} · {size}',
};

export type Texts = typeof texts;
export default texts;
