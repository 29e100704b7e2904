import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape 编码解码 – JavaScript escape() 格式',
    description: '按 JavaScript escape() 的规则把文本编码为 %XX 和 %uXXXX，也能解码还原。',
    keywords: ['Escape 编码', 'unescape 解码', 'JavaScript escape', '%u 编码'],
  },
} satisfies Texts;
