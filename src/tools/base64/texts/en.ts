const texts = {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, including emoji and other Unicode characters. Everything runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  decode: {
    inputLabel: 'Input Base64 string',
    placeholder: 'Enter the Base64 string to decode…',
    failure: 'Decoding failed: the input is not a valid Base64 string',
  },
};

export type Texts = typeof texts;
export default texts;
