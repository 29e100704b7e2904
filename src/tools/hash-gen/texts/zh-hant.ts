import type {Texts} from './en.ts';

export default {
  head: {
    title: '雜湊值產生器 – SHA-1、SHA-256、SHA-512',
    description: '輸入文字，在裝置上算出 SHA-1、SHA-256、SHA-384 與 SHA-512 雜湊值。',
    keywords: ['雜湊值產生器', 'Hash 計算', 'SHA-256', 'SHA-512', 'SHA-1'],
  },
  placeholder: '輸入要計算雜湊值的文字…',
  hint: '停止輸入後，四種雜湊值會自動更新。',
  note: '全程在瀏覽器中處理，資料不會離開您的裝置',
} satisfies Texts;
