import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 压缩/转义 – 压缩、转义与去除转义',
    description: '转义文本以便放入 JSON 字符串，也能去除转义，或删掉 JSON 中多余的空白。',
    keywords: ['JSON 转义', 'JSON 去除转义', 'JSON 压缩', 'JSON 字符串'],
  },
} satisfies Texts;
