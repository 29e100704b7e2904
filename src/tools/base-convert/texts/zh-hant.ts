import type {Texts} from './en.ts';

export default {
  head: {
    title: '進位制轉換器 – 二、八、十、十六進位互轉',
    description: '將整數在二進位、八進位、十進位與十六進位之間互轉，很長的數字也能精確換算。',
    keywords: ['進位轉換', '二進位轉十進位', '十進位轉十六進位', '八進位轉換'],
  },
} satisfies Texts;
