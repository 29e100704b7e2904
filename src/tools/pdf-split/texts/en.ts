const texts = {
  head: {
    title: 'Split PDF – Extract Pages and Ranges',
    description:
      'Split a PDF into single pages or page ranges and save the parts as a ZIP. The file stays on your device.',
    keywords: ['split PDF', 'PDF splitter', 'extract PDF pages', 'separate PDF'],
  },
};

export type Texts = typeof texts;
export default texts;
