import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS/HTML 格式化 – 代码美化与压缩',
    description: '格式化或压缩 JavaScript 和 HTML 代码。全程在本机处理。',
    keywords: ['JS 格式化', 'HTML 格式化', 'JavaScript 美化', 'JS 压缩'],
  },
} satisfies Texts;
