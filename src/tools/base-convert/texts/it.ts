import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Number Base Converter – Binary, Octal, Decimal, Hex',
    description: 'Convert whole numbers of any length between binary, octal, decimal and hexadecimal.',
    keywords: ['number base converter', 'binary to decimal', 'decimal to hex', 'octal converter'],
  },
} satisfies Texts;
