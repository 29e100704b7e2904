const texts = {
  head: {
    title: 'URL Encoder and Decoder – Percent-Encoding',
    description: 'Encode special characters for use in a URL, or decode percent-encoded text.',
    keywords: ['URL encoder', 'URL decoder', 'percent-encoding', 'encodeURIComponent'],
  },
  encode: {
    placeholder: 'Enter the text or URL to encode…',
  },
  decode: {
    placeholder: 'Enter the URL-encoded string to decode…',
  },
  failure: 'Conversion failed: invalid input format',
};

export type Texts = typeof texts;
export default texts;
