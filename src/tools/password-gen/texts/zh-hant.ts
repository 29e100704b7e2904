import type {Texts} from './en.ts';

export default {
  head: {
    title: '密碼產生器 – 產生高強度隨機密碼',
    description: '選好長度與字元種類，直接在裝置上產生不易猜中的隨機密碼。',
    keywords: ['密碼產生器', '隨機密碼', '亂數密碼', '高強度密碼'],
  },
  heading: '產生的密碼',
  generating: '正在產生密碼…',
  length: '密碼長度：{length}',
  symbolSet: '特殊字元範圍',
  symbolSets: {
    common: '常用符號（建議）',
    extended: '擴充符號',
  },
  available: '可用字元：',
  generate: '產生 5 組新密碼',
  note: '在瀏覽器中以 {call} 產生，密碼不會離開您的裝置',
} satisfies Texts;
