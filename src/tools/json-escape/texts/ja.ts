import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSONエスケープ・圧縮 – 元に戻す変換も',
    description:
      'テキストをJSON文字列用にエスケープし、元のテキストにも戻せます。JSONの余分な空白を取り除いて圧縮することもできます。',
    keywords: ['JSONエスケープ', 'JSONアンエスケープ', 'JSON圧縮', 'JSON文字列'],
  },
  escape: {
    placeholder: 'エスケープするテキストを貼り付け…',
  },
  unescape: {
    placeholder: 'エスケープされた文字列を貼り付け…',
  },
  compress: {
    label: '圧縮',
    inputLabel: 'JSON入力',
    placeholder: '圧縮するJSONを貼り付け…',
  },
  failure: '処理できませんでした。入力内容を確認してください',
} satisfies Texts;
