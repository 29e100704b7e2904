const texts = {
  head: {
    title: 'JS/HTML Formatter – Beautify and Minify',
    description: 'Format or minify JavaScript and HTML. Your code stays on your device.',
    keywords: ['JavaScript formatter', 'HTML formatter', 'JS beautifier', 'minify JavaScript'],
  },
  inputLabel: 'Input {name} code',
  placeholder: 'Paste your {name} code here…',
  blankInput: 'Please enter some code',
  unchanged: 'No whitespace could be safely removed. The original code is shown.',
};

export type Texts = typeof texts;
export default texts;
