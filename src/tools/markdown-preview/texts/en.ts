const texts = {
  head: {
    title: 'Markdown Preview – See the Result as You Write',
    description: 'Write Markdown and see the formatted result right away. Your text stays on your device.',
    keywords: ['Markdown preview', 'Markdown editor', 'Markdown to HTML', 'Markdown viewer'],
  },
  loadSample: 'Load Example',
  copy: 'Copy HTML',
  copied: 'Copied ✓',
  placeholder: 'Type your Markdown here...',
  preview: 'Preview',
  emptyHint: 'Preview will appear here...',
  imageMarker: 'External image not loaded',
  failed: 'This text can’t be previewed. Try a shorter part of it.',
};

export type Texts = typeof texts;
export default texts;
