import type {Texts} from './en.ts';

export default {
  head: {
    title: '進位制轉換器 – 二、八、十、十六進位互轉',
    description: '將整數在二進位、八進位、十進位與十六進位之間互轉，很長的數字也能精確換算。',
    keywords: ['進位轉換', '二進位轉十進位', '十進位轉十六進位', '八進位轉換'],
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
