import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL 格式化 – 让查询语句更易读',
    description: '选择数据库方言和缩进方式，把 SQL 语句整理得清晰易读。',
    keywords: ['SQL 格式化', 'SQL 美化', 'SQL 排版', 'SQL 缩进'],
  },
  inputLabel: '',
  placeholder: '输入 SQL 语句...',
  dialect: 'SQL 方言',
  indent: '缩进',
  indents: {2: '2 个空格', 4: '4 个空格'},
  keywords: '',
  uppercaseKeywords: '关键字转为大写',
  run: {format: '格式化', minify: '压缩'},
  blankInput: '请输入 SQL 语句',
  failurePrefix: '处理失败：',
  unchanged: '没有可安全移除的空白，已保留原文。',
  heading: '输出结果',
} satisfies Texts;
