import type {Texts} from './en.ts';

export default {
  head: {
    title: '正規表示式測試 – 即時標示比對結果',
    description: '輸入正規表示式與測試文字，符合的部分會隨著輸入即時標示出來。',
    keywords: ['正規表示式', '正規表達式', 'regex 測試', '正規表示式比對'],
  },
} satisfies Texts;
