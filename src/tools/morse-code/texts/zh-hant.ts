import type {Texts} from './en.ts';

export default {
  head: {
    title: '摩斯電碼 – 轉換並播放聲音',
    description: '將英文字母與數字轉成摩斯電碼，或將電碼譯回文字，也能播放出來聽。',
    keywords: ['摩斯電碼', '摩斯密碼', '摩斯電碼翻譯', '摩斯電碼聲音'],
  },
} satisfies Texts;
