import type {Texts} from './en.ts';

export default {
  head: {
    title: '雜湊值產生器 – SHA-1、SHA-256、SHA-512',
    description: '輸入文字，在裝置上算出 SHA-1、SHA-256、SHA-384 與 SHA-512 雜湊值。',
    keywords: ['雜湊值產生器', 'Hash 計算', 'SHA-256', 'SHA-512', 'SHA-1'],
  },
} satisfies Texts;
