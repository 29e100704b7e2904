import type {Texts} from './en.ts';

export default {
  head: {
    title: '中文轉拼音 – 查詢漢語拼音與聲調',
    description: '輸入繁體或簡體中文即可轉成漢語拼音，聲調可用符號或數字標示，也可以省略。',
    keywords: ['中文轉拼音', '漢語拼音', '拼音查詢', '羅馬拼音', '汉字转拼音'],
  },
  formats: '輸出格式',
  tone: '聲調符號',
  number: '數字聲調',
  plain: '無聲調',
  input: '輸入漢字',
  convert: '轉為拼音',
  result: '拼音結果',
  privacy: '您的文字只在此裝置上處理。',
} satisfies Texts;
