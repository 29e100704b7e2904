const texts = {
  head: {
    title: 'Photo Redaction & Collage',
    description: 'Cover private details, add a text watermark or stitch screenshots into one image.',
  },
};

export type Texts = typeof texts;
export default texts;
