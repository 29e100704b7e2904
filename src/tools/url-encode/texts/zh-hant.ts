import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL 編碼與解碼 – 轉換網址中的中文與符號',
    description: '將中文與特殊字元轉成網址可用的百分比編碼，或解碼回看得懂的文字。',
    keywords: ['URL 編碼', 'URL 解碼', '網址編碼', '百分比編碼'],
  },
  encode: {
    placeholder: '輸入要編碼的文字或網址…',
  },
  decode: {
    placeholder: '輸入要解碼的 URL 編碼字串…',
  },
  failure: '轉換失敗：輸入格式無效',
} satisfies Texts;
