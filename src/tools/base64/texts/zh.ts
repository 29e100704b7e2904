import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 编码解码 – 支持中文和表情符号',
    description: '把文本编码为 Base64，或把 Base64 还原为文本，中文和表情符号也不会乱码。全程在本机处理。',
    keywords: ['Base64 编码', 'Base64 解码', '文本转 Base64', 'Base64 转文本'],
  },
  encode: {
    label: '编码',
    inputLabel: '输入文本',
    placeholder: '输入要编码的文本…',
    heading: '编码结果',
    failure: '编码失败',
  },
  decode: {
    label: '解码',
    inputLabel: 'Base64 字符串',
    placeholder: '输入要解码的 Base64 字符串…',
    heading: '解码结果',
    failure: '解码失败：输入的不是有效的 Base64 字符串',
  },
} satisfies Texts;
