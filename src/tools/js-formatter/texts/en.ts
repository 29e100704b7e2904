const texts = {
  head: {
    title: 'JS/HTML Formatter – Beautify and Minify',
    description: 'Format or minify JavaScript and HTML. Your code stays on your device.',
    keywords: ['JavaScript formatter', 'HTML formatter', 'JS beautifier', 'minify JavaScript'],
  },
};

export type Texts = typeof texts;
export default texts;
