import type {Texts} from './en.ts';

export default {
  head: {
    title: '进制转换 – 二、八、十、十六进制互转',
    description: '在二进制、八进制、十进制和十六进制之间转换整数，位数再多也不丢精度。',
    keywords: ['进制转换', '二进制转十进制', '十进制转十六进制', '八进制转换'],
  },
} satisfies Texts;
