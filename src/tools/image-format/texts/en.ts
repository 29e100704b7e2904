const texts = {
  head: {
    title: 'Image Format Converter – PNG, JPEG, and WebP',
    description: 'Convert images between PNG, JPEG, and WebP. The images stay on your device.',
    keywords: ['image converter', 'PNG to JPEG', 'JPEG to WebP', 'WebP to PNG'],
  },
};

export type Texts = typeof texts;
export default texts;
