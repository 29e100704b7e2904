import type {Texts} from './en.ts';

export default {
  head: {
    title: '摩斯電碼 – 轉換並播放聲音',
    description: '將英文字母與數字轉成摩斯電碼，或將電碼譯回文字，也能播放出來聽。',
    keywords: ['摩斯電碼', '摩斯密碼', '摩斯電碼翻譯', '摩斯電碼聲音'],
  },
  encode: {
    label: '文字 → 摩斯電碼',
    heading: '摩斯電碼',
  },
  decode: {
    label: '摩斯電碼 → 文字',
    inputLabel: '輸入摩斯電碼',
    placeholder: '輸入摩斯電碼，例如 .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: '解碼後的文字',
    failure: '解碼失敗：輸入的不是有效的摩斯電碼',
  },
  play: '播放',
  stop: '停止',
} satisfies Texts;
