const texts = {
  head: {
    title: 'Escape Encoder and Decoder – JavaScript escape()',
    description: 'Encode text the way JavaScript’s escape() does, with %XX and %uXXXX, and decode it back.',
    keywords: ['JavaScript escape', 'unescape', 'escape encoder', '%u encoding'],
  },
  decode: {
    placeholder: 'Enter the escaped string, e.g. %u4F60%u597D…',
    failure: 'Decoding failed: the input is not a valid escaped string',
  },
};

export type Texts = typeof texts;
export default texts;
