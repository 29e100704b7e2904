const texts = {
  head: {
    title: 'Text Cleaner – Remove Duplicates and Sort Lines',
    description: 'Remove duplicate and empty lines, trim spaces, and sort the lines of a list.',
    keywords: ['text cleaner', 'remove duplicate lines', 'sort lines', 'trim whitespace'],
  },
  inputLabel: 'Input text',
  placeholder: 'Paste your text here, one item per line…',
  operationsLabel: 'Operations',
  operations: {
    dedup: 'Remove duplicates',
    'sort-asc': 'Sort A → Z',
    'sort-desc': 'Sort Z → A',
    'remove-empty': 'Remove empty lines',
    trim: 'Trim whitespace',
    reverse: 'Reverse order',
  },
  lineCount: 'Lines:',
};

export type Texts = typeof texts;
export default texts;
