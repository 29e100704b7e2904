import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS/HTML 格式化 – 代码美化与压缩',
    description: '格式化或压缩 JavaScript 和 HTML 代码。全程在本机处理。',
    keywords: ['JS 格式化', 'HTML 格式化', 'JavaScript 美化', 'JS 压缩'],
  },
  inputLabel: '输入 {name} 代码',
  placeholder: '在此粘贴 {name} 代码…',
  blankInput: '请输入代码',
  unchanged: '没有可安全移除的空白，已保留原文。',
} satisfies Texts;
