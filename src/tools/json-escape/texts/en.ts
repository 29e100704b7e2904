const texts = {
  head: {
    title: 'JSON Escape, Unescape and Minify',
    description: 'Escape JSON for use inside a string, turn it back, or remove all needless white space.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
  },
};

export type Texts = typeof texts;
export default texts;
