import type {Texts} from './en.ts';

export default {
  head: {
    title: '二要素認証ツール – TOTPコードを生成',
    description:
      'Base32のシークレットやotpauth URIから、二要素認証に使うTOTPコードを生成します。計算はデバイス上で完結します。',
    keywords: ['二要素認証', '2段階認証', 'TOTP生成', 'ワンタイムパスワード', 'otpauth'],
  },
} satisfies Texts;
