const texts = {
  head: {
    title: 'Resize Image – Change Width and Height',
    description:
      'Change the width and height of an image, keep its proportions if you like, and choose the output format.',
    keywords: ['resize image', 'change image size', 'image resizer', 'image dimensions'],
  },
};

export type Texts = typeof texts;
export default texts;
