import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 编解码 – 支持中文和表情符号',
    description: '把文本编码为 Base64，或把 Base64 还原为文本，中文和表情符号也不会乱码。全程在本机处理。',
    keywords: ['Base64 编码', 'Base64 解码', '文本转 Base64', 'Base64 转文本'],
  },
  decode: {
    inputLabel: 'Base64 字符串',
    placeholder: '输入要解码的 Base64 字符串…',
    failure: '解码失败：输入的不是有效的 Base64 字符串',
  },
} satisfies Texts;
