import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 格式化 – 排版、壓縮與驗證',
    description: '格式化、壓縮 JSON 或檢查語法，也能轉成 CSV 或 YAML，全部在裝置上完成。',
    keywords: ['JSON 格式化', 'JSON 排版', 'JSON 驗證', 'JSON 轉 CSV', 'JSON 轉 YAML'],
  },
} satisfies Texts;
