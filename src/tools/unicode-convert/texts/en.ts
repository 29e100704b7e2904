const texts = {
  head: {
    title: 'Unicode Converter – Text to \\uXXXX and Back',
    description: 'Convert text to \\uXXXX escapes and escapes back to text.',
    keywords: ['Unicode converter', 'Unicode escape', '\\u escape', 'Unicode to text'],
  },
  decode: {
    inputLabel: 'Input Unicode string',
    placeholder: 'Enter a Unicode string in \\u form…',
    failure: 'Decoding failed: the input is not a valid Unicode string',
  },
};

export type Texts = typeof texts;
export default texts;
