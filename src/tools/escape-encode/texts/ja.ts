import type {Texts} from './en.ts';

export default {
  head: {
    title: 'エスケープ変換 – JavaScriptのescape()形式',
    description: 'JavaScriptのescape()と同じ%XXと%uXXXXの形式でテキストを変換し、元のテキストにも戻せます。',
    keywords: ['JavaScript escape', 'unescape', 'エスケープ変換', '%uエンコード'],
  },
} satisfies Texts;
