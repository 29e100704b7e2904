import type {Texts} from './en.ts';

export default {
  head: {
    title: '一次性密訊 – 限時 5 分鐘的一次性連結',
    description: '先在裝置上加密文字，再連上網路建立連結。對方不必安裝 App，5 分鐘內可用瀏覽器開啟一次。',
    keywords: ['一次性密訊', '一次性訊息', '一次性連結', '閱後即焚', '自動銷毀訊息', '取件碼'],
  },
} satisfies Texts;
