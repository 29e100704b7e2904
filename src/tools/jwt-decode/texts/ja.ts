import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWTデコード – ヘッダー・ペイロード・有効期限',
    description:
      'JSON Web Tokenのヘッダーとペイロードを表示し、有効期限が切れているかを確認できます。処理はデバイス上で完結します。',
    keywords: ['JWTデコード', 'JWTデコーダー', 'JSON Web Token', 'JWTペイロード'],
  },
} satisfies Texts;
