import type {Texts} from './en.ts';

export default {
  head: {
    title: '人民幣金額大寫 – 數字轉中文大寫',
    description: '將人民幣金額轉成收據、發票與合約上使用的中文大寫數字。',
    keywords: ['人民幣大寫', '金額大寫', 'CNY', '大寫數字', '人民币大写'],
  },
} satisfies Texts;
