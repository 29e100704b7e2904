const texts = {
  head: {
    title: 'Markdown Preview – See It While You Write',
    description: 'Write Markdown and see the formatted result at once. Your text stays on your device.',
    keywords: ['Markdown preview', 'Markdown editor', 'Markdown to HTML', 'Markdown viewer'],
  },
};

export type Texts = typeof texts;
export default texts;
