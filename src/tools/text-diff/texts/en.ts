const texts = {
  head: {
    title: 'Text Diff – Compare Two Texts',
    description: 'Compare two texts line by line and see what was added and what was removed.',
    keywords: ['text diff', 'compare texts', 'text compare', 'find differences'],
  },
  original: {label: 'Original text', placeholder: 'Paste the original text…'},
  changed: {label: 'Changed text', placeholder: 'Paste the changed text…'},
  hint: 'The comparison updates as soon as either side changes.',
  clearBoth: 'Clear both',
  tooManyLines: 'Each side supports up to 1,000 lines.',
};

export type Texts = typeof texts;
export default texts;
