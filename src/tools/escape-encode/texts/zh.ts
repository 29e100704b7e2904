import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape Encoder and Decoder – JavaScript escape()',
    description: 'Encode text the way JavaScript’s escape() does, with %XX and %uXXXX, and decode it back.',
    keywords: ['JavaScript escape', 'unescape', 'escape encoder', '%u encoding'],
  },
  decode: {
    placeholder: '输入转义后的字符串，例如 %u4F60%u597D…',
    failure: '解码失败：输入的不是有效的转义字符串',
  },
} satisfies Texts;
