import type {Texts} from './en.ts';

export default {
  head: {
    title: 'CSS 格式化 – 程式碼排版與壓縮',
    description: '將 CSS 排成整齊的縮排，或壓縮得更精簡，程式碼只在裝置上處理。',
    keywords: ['CSS 格式化', 'CSS 排版', 'CSS 壓縮', 'CSS 美化'],
  },
  inputLabel: '輸入 CSS',
  placeholder: '請在此貼上您的 CSS 程式碼...',
  blankInput: '請輸入一些 CSS',
} satisfies Texts;
