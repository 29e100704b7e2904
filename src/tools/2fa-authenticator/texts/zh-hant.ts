import type {Texts} from './en.ts';

export default {
  head: {
    title: '雙重驗證器 – 產生 TOTP 驗證碼',
    description: '輸入 Base32 金鑰或 otpauth URI，即可取得兩步驟驗證用的驗證碼，運算全部在裝置上完成。',
    keywords: ['雙重驗證', '兩步驟驗證', 'TOTP 產生器', '一次性密碼', 'otpauth'],
  },
} satisfies Texts;
