import type {Texts} from './en.ts';

export default {
  head: {
    title: '16進数エンコード・デコード – テキストを変換',
    description: 'テキストを16進数に変換し、16進数を元のテキストにも戻せます。',
    keywords: ['16進数エンコード', '16進数デコード', 'テキスト 16進数変換', '16進数 文字列変換'],
  },
  decode: {
    inputLabel: '16進数文字列',
    placeholder: '16進数文字列を入力（例：48 65 6C 6C 6F…）',
    failure: 'デコードできませんでした。正しい16進数文字列ではありません',
  },
} satisfies Texts;
