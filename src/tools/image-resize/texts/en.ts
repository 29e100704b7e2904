const texts = {
  head: {
    title: 'Resize Image – Change Width and Height',
    description:
      'Change the width and height of an image, keep its proportions if you like, and choose the output format.',
    keywords: ['resize image', 'change image size', 'image resizer', 'image dimensions'],
  },
  width: 'Width (pixels)',
  height: 'Height (pixels)',
  keepAspect: 'Keep the original aspect ratio',
  quality: 'Output quality: {percent}%',
  resize: 'Resize image',
  resizing: 'Resizing…',
  outOfBounds: 'Width and height must be 1–12000 pixels, with no more than 40 million pixels total.',
  failed: 'The image could not be resized. Reduce the output dimensions and try again.',
  preview: 'Resized image preview',
};

export type Texts = typeof texts;
export default texts;
