const texts = {
  head: {
    title: 'Number Base Converter – Binary, Octal, Decimal, Hex',
    description: 'Convert whole numbers of any length between binary, octal, decimal, and hexadecimal.',
    keywords: ['number base converter', 'binary to decimal', 'decimal to hex', 'octal converter'],
  },
};

export type Texts = typeof texts;
export default texts;
