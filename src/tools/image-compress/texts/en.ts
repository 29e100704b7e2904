const texts = {
  head: {
    title: 'Compress a Photo to a Target Size',
    description:
      'Get a photo under 200 KB, 500 KB, 1 MB, or a size of your own, or choose the format and quality yourself.',
    keywords: [
      'compress photo',
      'image compressor',
      'compress to 200 KB',
      'compress to 500 KB',
      'reduce image size',
      'target size',
    ],
  },
};

export type Texts = typeof texts;
export default texts;
