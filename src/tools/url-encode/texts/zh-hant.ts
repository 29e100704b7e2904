import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL 編碼與解碼 – 轉換網址中的中文與符號',
    description: '將中文與特殊字元轉成網址可用的百分比編碼，或解碼回看得懂的文字。',
    keywords: ['URL 編碼', 'URL 解碼', '網址編碼', '百分比編碼'],
  },
} satisfies Texts;
