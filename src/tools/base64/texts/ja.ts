import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64エンコード・デコード – 日本語と絵文字に対応',
    description:
      'テキストをBase64に変換し、元のテキストにも戻せます。日本語や絵文字もそのまま扱えます。処理はデバイス上で完結します。',
    keywords: ['Base64エンコード', 'Base64デコード', 'Base64変換', 'Base64復元'],
  },
  decode: {
    inputLabel: 'Base64文字列',
    placeholder: 'デコードするBase64文字列を入力…',
    failure: 'デコードできませんでした。正しいBase64文字列ではありません',
  },
} satisfies Texts;
