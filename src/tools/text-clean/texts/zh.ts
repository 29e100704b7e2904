import type {Texts} from './en.ts';

export default {
  head: {
    title: '文本去重排序 – 删除重复行和空行',
    description: '删除列表中的重复行和空行，去掉首尾空格，并按行排序。',
    keywords: ['文本去重', '删除重复行', '文本排序', '删除空行'],
  },
} satisfies Texts;
