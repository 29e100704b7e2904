const texts = {
  head: {
    title: 'Hex Encoder and Decoder – Text to Hexadecimal',
    description: 'Convert text to hexadecimal and hexadecimal back to text.',
    keywords: ['hex encoder', 'hex decoder', 'text to hex', 'hex to text'],
  },
};

export type Texts = typeof texts;
export default texts;
