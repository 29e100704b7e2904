import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, emoji and all other Unicode characters included. Runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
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
