import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, emoji and all other Unicode characters included. Runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  encode: {
    label: '編碼',
    inputLabel: '輸入文字',
    placeholder: '輸入要編碼的文字…',
    heading: '編碼結果',
    failure: '編碼失敗',
  },
  decode: {
    label: '解碼',
    inputLabel: 'Base64 字串',
    placeholder: '輸入要解碼的 Base64 字串…',
    heading: '解碼結果',
    failure: '解碼失敗：輸入的不是有效的 Base64 字串',
  },
} satisfies Texts;
