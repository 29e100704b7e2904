import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape Encoder and Decoder – JavaScript escape()',
    description: 'Encode text the way JavaScript’s escape() does, with %XX and %uXXXX, and decode it back.',
    keywords: ['JavaScript escape', 'unescape', 'escape encoder', '%u encoding'],
  },
  decode: {
    placeholder: '輸入跳脫後的字串，例如 %u4F60%u597D…',
    failure: '解碼失敗：輸入的不是有效的跳脫字串',
  },
} satisfies Texts;
