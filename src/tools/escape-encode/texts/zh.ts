import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape 编解码 – JavaScript escape() 格式',
    description: '按 JavaScript escape() 的规则把文本编码为 %XX 和 %uXXXX，也能解码还原。',
    keywords: ['Escape 编码', 'unescape 解码', 'JavaScript escape', '%u 编码'],
  },
  decode: {
    placeholder: '输入转义后的字符串，例如 %u4F60%u597D…',
    failure: '解码失败：输入的不是有效的转义字符串',
  },
} satisfies Texts;
