import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL 格式化 – 让查询语句更易读',
    description: '选择数据库方言和缩进方式，把 SQL 语句整理得清晰易读。',
    keywords: ['SQL 格式化', 'SQL 美化', 'SQL 排版', 'SQL 缩进'],
  },
} satisfies Texts;
