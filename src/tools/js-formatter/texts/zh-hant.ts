import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS／HTML 格式化 – 程式碼排版與壓縮',
    description: '格式化或壓縮 JavaScript 與 HTML，程式碼只在裝置上處理。',
    keywords: ['JavaScript 格式化', 'HTML 格式化', '程式碼排版', 'JavaScript 壓縮'],
  },
} satisfies Texts;
