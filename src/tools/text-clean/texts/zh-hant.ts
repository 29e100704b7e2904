import type {Texts} from './en.ts';

export default {
  head: {
    title: '文字清理 – 移除重複行與排序',
    description: '整理清單：移除重複行與空白行、去除每行前後的空白，並重新排序。',
    keywords: ['文字清理', '移除重複行', '文字排序', '移除空白行'],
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
} satisfies Texts;
