const texts = {
  head: {
    title: 'JSON Formatter – Beautify, Minify, and Validate',
    description: 'Format, minify, and validate JSON, or convert it to CSV or YAML. Everything runs on your device.',
    keywords: ['JSON formatter', 'JSON beautifier', 'JSON validator', 'JSON to CSV', 'JSON to YAML'],
  },
};

export type Texts = typeof texts;
export default texts;
