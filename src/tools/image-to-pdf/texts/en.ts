const texts = {
  head: {
    title: 'Image to PDF – Convert JPG, PNG, and WebP',
    description: 'Arrange JPG, PNG, or WebP images and save them as one PDF. The images stay on your device.',
    keywords: ['image to PDF', 'JPG to PDF', 'PNG to PDF', 'photos to PDF'],
  },
};

export type Texts = typeof texts;
export default texts;
