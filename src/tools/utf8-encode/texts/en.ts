const texts = {
  head: {
    title: 'UTF-8 Encoder and Decoder – Text to Bytes',
    description: 'See the UTF-8 bytes of a text in hexadecimal, or turn hexadecimal bytes back into text.',
    keywords: ['UTF-8 encoder', 'UTF-8 decoder', 'text to bytes', 'UTF-8 hex'],
  },
  decode: {
    inputLabel: 'Input UTF-8 bytes',
    placeholder: 'Enter hex bytes, e.g. 48 65 6C 6C 6F…',
    failure: 'Decoding failed: the input is not a valid UTF-8 byte sequence',
  },
};

export type Texts = typeof texts;
export default texts;
