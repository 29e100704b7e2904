import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSONエスケープ・圧縮 – 元に戻す変換も',
    description:
      'テキストをJSON文字列用にエスケープし、元のテキストにも戻せます。JSONの余分な空白を取り除いて圧縮することもできます。',
    keywords: ['JSONエスケープ', 'JSONアンエスケープ', 'JSON圧縮', 'JSON文字列'],
  },
} satisfies Texts;
