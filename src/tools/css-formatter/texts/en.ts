const texts = {
  head: {
    title: 'CSS Formatter – Beautify and Minify',
    description: 'Format or minify CSS with clean indentation. Your code stays on your device.',
    keywords: ['CSS formatter', 'CSS beautifier', 'minify CSS', 'format CSS'],
  },
  inputLabel: 'Input CSS',
  placeholder: 'Paste your CSS code here…',
  blankInput: 'Please enter some CSS',
};

export type Texts = typeof texts;
export default texts;
