import type {Texts} from './en.ts';

export default {
  head: {
    title: '进制转换 – 二、八、十、十六进制互转',
    description: '在二进制、八进制、十进制和十六进制之间转换整数，位数再多也不丢精度。',
    keywords: ['进制转换', '二进制转十进制', '十进制转十六进制', '八进制转换'],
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
