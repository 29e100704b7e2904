import type {Texts} from './en.ts';

export default {
  head: {
    title: '人民幣金額大寫 – 數字轉中文大寫',
    description: '將人民幣金額轉成收據、發票與合約上使用的中文大寫數字。',
    keywords: ['人民幣大寫', '金額大寫', 'CNY', '大寫數字', '人民币大写'],
  },
  amount: '人民幣金額',
  example: '例如：1234.56',
  convert: '轉為中文數字',
  invalid: '金額只能使用數字和小數點，例如 1234.56。',
  tooLarge: '四捨五入後的金額，小數點前最多只能有16位數字。',
  privacy: '此裝置的金額會四捨五入至最接近的「分」。',
} satisfies Texts;
