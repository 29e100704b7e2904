const texts = {
  head: {
    title: 'Unicode Converter – Text to \\uXXXX and Back',
    description: 'Convert text to \\uXXXX escapes and escapes back to text.',
    keywords: ['Unicode converter', 'Unicode escape', '\\u escape', 'Unicode to text'],
  },
};

export type Texts = typeof texts;
export default texts;
