import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWTデコード – ヘッダー・ペイロード・有効期限',
    description:
      'JSON Web Tokenのヘッダーとペイロードを表示し、有効期限が切れているかを確認できます。処理はデバイス上で完結します。',
    keywords: ['JWTデコード', 'JWTデコーダー', 'JSON Web Token', 'JWTペイロード'],
  },
  token: 'JWTトークン',
  decode: 'JWTをデコード',
  empty: 'JWTを貼り付けてください',
  invalid: 'JWTの形式が正しくありません',
  expired: '有効期限切れ',
  unexpired: '有効期限内',
  unverified: '署名は検証していません。',
  header: 'ヘッダー',
  payload: 'ペイロード',
  signature: '署名',
  privacy: 'デコードはデバイス上で行います。このツールは署名を検証しません。',
} satisfies Texts;
