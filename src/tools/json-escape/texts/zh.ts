import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 压缩/转义 – 压缩、转义与反转义',
    description: '转义文本以便放入 JSON 字符串，也能反转义，或删掉 JSON 中多余的空白。',
    keywords: ['JSON 转义', 'JSON 去除转义', 'JSON 压缩', 'JSON 字符串'],
  },
  escape: {
    placeholder: '粘贴要转义的文本…',
  },
  unescape: {
    placeholder: '粘贴转义后的字符串…',
  },
  compress: {
    label: '压缩',
    inputLabel: '输入 JSON',
    placeholder: '粘贴要压缩的 JSON…',
  },
  failure: '处理失败，请检查输入内容',
} satisfies Texts;
