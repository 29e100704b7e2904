import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Number Base Converter – Binary, Octal, Decimal, Hex',
    description: 'Convert whole numbers of any length between binary, octal, decimal and hexadecimal.',
    keywords: ['number base converter', 'binary to decimal', 'decimal to hex', 'octal converter'],
  },
  sourceBase: '原始進位',
  baseButtons: {
    2: '二進位 (2)',
    8: '八進位 (8)',
    10: '十進位 (10)',
    16: '十六進位 (16)',
  },
  inputLabel: '輸入數字',
  hint: '當您輸入或更動原始數值時，值會自動更新。',
  baseNames: {
    2: '二進位',
    8: '八進位',
    10: '十進位',
    16: '十六進位',
  },
  note: '全程在瀏覽器中處理，支援大整數（BigInt）運算',
} satisfies Texts;
