const texts = {
  head: {
    title: 'Merge PDF – Combine Several PDFs into One',
    description: 'Arrange PDF files and combine them into one document. The files stay on your device.',
    keywords: ['merge PDF', 'combine PDFs', 'PDF merger', 'join PDF files'],
  },
};

export type Texts = typeof texts;
export default texts;
