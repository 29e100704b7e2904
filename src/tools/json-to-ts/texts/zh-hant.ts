import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 轉 TypeScript – 自動產生介面',
    description: '貼上 JSON 物件，自動產生 TypeScript 介面，資料只在裝置上處理。',
    keywords: ['JSON 轉 TypeScript', 'TypeScript 介面', 'JSON 型別', '產生型別定義'],
  },
  rootName: '根介面名稱',
  input: '輸入 JSON',
  convert: '轉換為 TypeScript',
  output: 'TypeScript 輸出',
  outputHint: 'TypeScript 介面會顯示在這裡…',
  blank: '請先輸入 JSON',
  invalid: 'JSON 無效：{reason}',
} satisfies Texts;
