import type {Texts} from './en.ts';

export default {
  head: {
    title: '正規表現テスト – 一致箇所をすぐに確認',
    description: '正規表現をテキストに当てはめ、入力しながら一致した部分をハイライトで確認できます。',
    keywords: ['正規表現テスト', '正規表現チェッカー', '正規表現確認', 'regex'],
  },
} satisfies Texts;
