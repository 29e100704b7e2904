import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF分割 – ページごと、範囲ごとに分ける',
    description:
      'PDFを1ページずつ、または指定した範囲ごとに分割し、ZIPでまとめて保存します。処理はデバイス上で完結します。',
    keywords: ['PDF分割', 'PDFを分ける', 'PDFページ抽出', 'PDF切り離し'],
  },
} satisfies Texts;
