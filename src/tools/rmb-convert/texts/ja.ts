import type {Texts} from './en.ts';

export default {
  head: {
    title: '人民元の金額を漢数字に変換 – 領収書や請求書に',
    description: '人民元の金額を、中国の領収書、請求書、契約書で使う正式な漢数字（大字）で表記します。',
    keywords: ['人民元の大字', '元を漢数字に', 'CNY', '会計用の漢数字', '人民币大写'],
  },
} satisfies Texts;
