const texts = {
  head: {
    title: 'JSON Escape, Unescape, and Minify',
    description: 'Escape text for use in a JSON string, unescape it, or remove unnecessary whitespace from JSON.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
  },
};

export type Texts = typeof texts;
export default texts;
