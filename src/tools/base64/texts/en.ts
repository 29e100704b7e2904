const texts = {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, including emoji and other Unicode characters. Everything runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  encode: {
    label: 'Encode',
    inputLabel: 'Input text',
    placeholder: 'Enter the text to encode…',
    heading: 'Encoded output',
    failure: 'Encoding failed',
  },
  decode: {
    label: 'Decode',
    inputLabel: 'Input Base64 string',
    placeholder: 'Enter the Base64 string to decode…',
    heading: 'Decoded output',
    failure: 'Decoding failed: the input is not a valid Base64 string',
  },
};

export type Texts = typeof texts;
export default texts;
