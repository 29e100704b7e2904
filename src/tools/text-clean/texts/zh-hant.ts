import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Text Cleaner – Remove Duplicates and Sort Lines',
    description: 'Remove duplicate and empty lines, trim spaces, and sort the lines of a list.',
    keywords: ['text cleaner', 'remove duplicate lines', 'sort lines', 'trim whitespace'],
  },
  inputLabel: '輸入文字',
  placeholder: '請在此貼上您的文字，每項佔一行...',
  operationsLabel: '選擇操作',
  operations: {
    dedup: '去除重複行',
    'sort-asc': '升序排序',
    'sort-desc': '降序排序',
    'remove-empty': '去除空行',
    trim: '去除首尾空格',
    reverse: '反轉行序',
  },
  lineCount: '行數：',
  note: '純前端處理，資料不會上傳到伺服器',
} satisfies Texts;
