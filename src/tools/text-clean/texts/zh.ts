import type {Texts} from './en.ts';

export default {
  head: {
    title: '文本去重排序 – 删除重复行和空行',
    description: '删除列表中的重复行和空行，去掉首尾空格，并按行排序。',
    keywords: ['文本去重', '删除重复行', '文本排序', '删除空行'],
  },
  inputLabel: '输入文本',
  placeholder: '在此粘贴文本，每行一项…',
  operationsLabel: '选择操作',
  operations: {
    dedup: '去除重复行',
    'sort-asc': '升序排序',
    'sort-desc': '降序排序',
    'remove-empty': '去除空行',
    trim: '去除首尾空格',
    reverse: '反转行序',
  },
  lineCount: '行数：',
} satisfies Texts;
