const texts = {
  head: {
    title: 'Number Base Converter – Binary, Octal, Decimal, Hex',
    description: 'Convert whole numbers of any length between binary, octal, decimal, and hexadecimal.',
    keywords: ['number base converter', 'binary to decimal', 'decimal to hex', 'octal converter'],
  },
  sourceBase: 'Source base',
  baseButtons: {
    2: 'Binary (2)',
    8: 'Octal (8)',
    10: 'Decimal (10)',
    16: 'Hexadecimal (16)',
  },
  inputLabel: 'Number',
  hint: 'The values update as you type or change the source base.',
  baseNames: {
    2: 'Binary',
    8: 'Octal',
    10: 'Decimal',
    16: 'Hexadecimal',
  },
  note: 'Processed entirely in your browser — even very large numbers stay exact',
};

export type Texts = typeof texts;
export default texts;
