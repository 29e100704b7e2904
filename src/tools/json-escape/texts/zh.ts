import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON Escape, Unescape and Minify',
    description: 'Escape JSON for use inside a string, turn it back, or remove all needless white space.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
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
