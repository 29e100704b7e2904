import type {Texts} from './en.ts';

export default {
  head: {
    title: 'エスケープ変換 – JavaScriptのescape()形式',
    description: 'JavaScriptのescape()と同じ%XXと%uXXXXの形式でテキストを変換し、元のテキストにも戻せます。',
    keywords: ['JavaScript escape', 'unescape', 'エスケープ変換', '%uエンコード'],
  },
  decode: {
    placeholder: 'エスケープされた文字列を入力（例：%u4F60%u597D…）',
    failure: 'デコードできませんでした。正しいエスケープ文字列ではありません',
  },
} satisfies Texts;
