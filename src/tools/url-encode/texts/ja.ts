import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URLエンコード・デコード – 日本語や記号を変換',
    description: 'URLで使えない記号や日本語をパーセントエンコーディングで変換し、元の文字にも戻せます。',
    keywords: ['URLエンコード', 'URLデコード', 'パーセントエンコーディング', '日本語URL変換'],
  },
  encode: {
    placeholder: 'エンコードするテキストまたはURLを入力…',
  },
  decode: {
    placeholder: 'デコードするURLエンコード文字列を入力…',
  },
  failure: '変換できませんでした。入力の形式が正しくありません',
} satisfies Texts;
