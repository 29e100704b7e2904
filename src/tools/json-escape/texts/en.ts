const texts = {
  head: {
    title: 'JSON Escape, Unescape, and Minify',
    description: 'Escape text for use in a JSON string, unescape it, or remove unnecessary whitespace from JSON.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
  },
  escape: {
    placeholder: 'Paste the text to escape…',
  },
  unescape: {
    placeholder: 'Paste the escaped string…',
  },
  compress: {
    label: 'Minify',
    inputLabel: 'Input JSON',
    placeholder: 'Paste the JSON to minify…',
  },
  failure: 'Processing failed — check your input',
};

export type Texts = typeof texts;
export default texts;
