import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Markdown 預覽 – 一邊撰寫一邊看結果',
    description: '撰寫 Markdown 的同時就能看到排版結果，文字只在裝置上處理。',
    keywords: ['Markdown 預覽', 'Markdown 編輯器', 'Markdown 轉 HTML', 'Markdown 檢視器'],
  },
} satisfies Texts;
