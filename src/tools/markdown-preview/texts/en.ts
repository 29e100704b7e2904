const texts = {
  head: {
    title: 'Markdown Preview – See the Result as You Write',
    description: 'Write Markdown and see the formatted result right away. Your text stays on your device.',
    keywords: ['Markdown preview', 'Markdown editor', 'Markdown to HTML', 'Markdown viewer'],
  },
};

export type Texts = typeof texts;
export default texts;
