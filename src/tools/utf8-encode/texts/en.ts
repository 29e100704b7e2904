const texts = {
  head: {
    title: 'UTF-8 Encoder and Decoder – Text to Bytes',
    description: 'See the UTF-8 bytes of a text in hexadecimal, or turn hexadecimal bytes back into text.',
    keywords: ['UTF-8 encoder', 'UTF-8 decoder', 'text to bytes', 'UTF-8 hex'],
  },
};

export type Texts = typeof texts;
export default texts;
