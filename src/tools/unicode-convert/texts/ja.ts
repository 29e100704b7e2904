import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode変換 – テキストと\\uXXXXを相互変換',
    description: 'テキストを\\uXXXX形式のUnicodeエスケープに変換し、元のテキストにも戻せます。',
    keywords: ['Unicode変換', 'Unicodeエスケープ', 'ユニコード変換', 'Unicode文字列'],
  },
  decode: {
    inputLabel: 'Unicode文字列',
    placeholder: '\\u形式のUnicode文字列を入力…',
    failure: 'デコードできませんでした。正しいUnicode文字列ではありません',
  },
} satisfies Texts;
