import type {Texts} from './en.ts';

export default {
  head: {
    title: '人民元の金額を漢数字に変換 – 領収書や請求書に',
    description: '人民元の金額を、中国の領収書、請求書、契約書で使う正式な漢数字（大字）で表記します。',
    keywords: ['人民元の大字', '元を漢数字に', 'CNY', '会計用の漢数字', '人民币大写'],
  },
  amount: '元（CNY）での金額',
  example: '例：1234.56',
  convert: '中国数字に変換',
  invalid: '金額は数字と小数点だけで入力してください（例：1234.56）。',
  tooLarge: '四捨五入後の金額は、整数部分が16桁以内になるようにしてください。',
  privacy: 'このデバイスでは金額は分（0.01元）の最も近い値に四捨五入されます。',
} satisfies Texts;
