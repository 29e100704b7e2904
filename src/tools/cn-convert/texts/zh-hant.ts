import type {Texts} from './en.ts';

export default {
  head: {
    title: '簡繁中文轉換 – 簡轉繁、繁轉簡',
    description: '將簡體中文轉成台灣慣用的繁體字與用語，也能將繁體轉成簡體。',
    keywords: ['簡繁轉換', '簡轉繁', '繁轉簡', '繁简转换'],
  },
  s2t: '簡體中文 → 傳統中文',
  t2s: '傳統中文 → 簡體中文',
  simplified: '輸入簡體中文',
  traditional: '輸入正體中文',
  help: '輸入或更改方向時，結果會即時更新。',
  result: '轉換文字',
  privacy: '您的文字只在此裝置上處理。',
} satisfies Texts;
