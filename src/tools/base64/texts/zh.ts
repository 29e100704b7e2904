import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, emoji and all other Unicode characters included. Runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  decode: {
    inputLabel: 'Base64 字符串',
    placeholder: '输入要解码的 Base64 字符串…',
    failure: '解码失败：输入的不是有效的 Base64 字符串',
  },
} satisfies Texts;
