import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS／HTML 格式化 – 程式碼排版與壓縮',
    description: '格式化或壓縮 JavaScript 與 HTML，程式碼只在裝置上處理。',
    keywords: ['JavaScript 格式化', 'HTML 格式化', '程式碼排版', 'JavaScript 壓縮'],
  },
  inputLabel: '輸入 {name} 程式碼',
  placeholder: '請貼上您的 {name} 程式碼...',
  blankInput: '請輸入一段程式碼',
  unchanged: '無法安全移除任何空白。顯示原始碼。',
} satisfies Texts;
