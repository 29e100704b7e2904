import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Number Base Converter – Binary, Octal, Decimal, Hex',
    description: 'Convert whole numbers of any length between binary, octal, decimal and hexadecimal.',
    keywords: ['number base converter', 'binary to decimal', 'decimal to hex', 'octal converter'],
  },
  sourceBase: '原始进制',
  baseButtons: {
    2: '二进制 (2)',
    8: '八进制 (8)',
    10: '十进制 (10)',
    16: '十六进制 (16)',
  },
  inputLabel: '输入数字',
  hint: '输入数字或切换进制时，结果会自动更新。',
  baseNames: {
    2: '二进制',
    8: '八进制',
    10: '十进制',
    16: '十六进制',
  },
  note: '全程在浏览器中处理，支持任意长度的整数（BigInt）',
} satisfies Texts;
