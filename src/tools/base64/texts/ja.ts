import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, emoji and all other Unicode characters included. Runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  encode: {
    label: 'エンコード',
    inputLabel: '入力テキスト',
    placeholder: 'エンコードするテキストを入力…',
    heading: 'エンコード結果',
    failure: 'エンコードできませんでした',
  },
  decode: {
    label: 'デコード',
    inputLabel: 'Base64文字列',
    placeholder: 'デコードするBase64文字列を入力…',
    heading: 'デコード結果',
    failure: 'デコードできませんでした。正しいBase64文字列ではありません',
  },
} satisfies Texts;
