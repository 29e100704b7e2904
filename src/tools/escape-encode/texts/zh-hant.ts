import type {Texts} from './en.ts';

export default {
  head: {
    title: '跳脫字元編碼 – JavaScript escape() 格式',
    description: '依照 JavaScript escape() 的方式，將文字編碼成 %XX 與 %uXXXX，也能解碼回來。',
    keywords: ['JavaScript escape', 'unescape', '跳脫字元編碼', '%u 編碼'],
  },
  decode: {
    placeholder: '輸入跳脫後的字串，例如 %u4F60%u597D…',
    failure: '解碼失敗：輸入的不是有效的跳脫字串',
  },
} satisfies Texts;
