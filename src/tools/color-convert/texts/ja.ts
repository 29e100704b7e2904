import type {Texts} from './en.ts';

export default {
  head: {
    title: 'カラーコード変換 – HEX・RGB・HSL',
    description: 'HEXやRGBのカラーコードを入力すると、ほかの形式の値と実際の色がすぐに表示されます。',
    keywords: ['カラーコード変換', 'HEX RGB変換', 'RGB HSL変換', '16進数カラーコード'],
  },
  pickColor: '色を選択',
} satisfies Texts;
