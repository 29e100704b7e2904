import type {Texts} from './en.ts';

export default {
  head: {
    title: '簡繁中文轉換 – 簡轉繁、繁轉簡',
    description: '將簡體中文轉成台灣慣用的繁體字與用語，也能將繁體轉成簡體。',
    keywords: ['簡繁轉換', '簡轉繁', '繁轉簡', '繁简转换'],
  },
} satisfies Texts;
