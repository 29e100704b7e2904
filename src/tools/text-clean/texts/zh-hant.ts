import type {Texts} from './en.ts';

export default {
  head: {
    title: '文字清理 – 移除重複行與排序',
    description: '整理清單：移除重複行與空白行、去除每行前後的空白，並重新排序。',
    keywords: ['文字清理', '移除重複行', '文字排序', '移除空白行'],
  },
} satisfies Texts;
