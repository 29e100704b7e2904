import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL 编解码 – 转换中文和特殊字符',
    description: '把中文和特殊字符转为网址可用的百分号编码，或把编码还原为原文。',
    keywords: ['URL 编码', 'URL 解码', '百分号编码', 'encodeURIComponent'],
  },
  encode: {
    placeholder: '输入要编码的文本或 URL…',
  },
  decode: {
    placeholder: '输入要解码的 URL 编码字符串…',
  },
  failure: '转换失败：输入格式无效',
} satisfies Texts;
