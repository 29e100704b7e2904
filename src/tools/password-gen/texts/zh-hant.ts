import type {Texts} from './en.ts';

export default {
  head: {
    title: '密碼產生器 – 產生高強度隨機密碼',
    description: '選好長度與字元種類，直接在裝置上產生不易猜中的隨機密碼。',
    keywords: ['密碼產生器', '隨機密碼', '亂數密碼', '高強度密碼'],
  },
} satisfies Texts;
