const texts = {
  head: {
    title: 'Hex Encoder and Decoder – Text to Hexadecimal',
    description: 'Convert text to hexadecimal and hexadecimal back to text.',
    keywords: ['hex encoder', 'hex decoder', 'text to hex', 'hex to text'],
  },
  decode: {
    inputLabel: 'Input hex string',
    placeholder: 'Enter a hex string, e.g. 48 65 6C 6C 6F…',
    failure: 'Decoding failed: the input is not a valid hex string',
  },
};

export type Texts = typeof texts;
export default texts;
