import type {Texts} from './en.ts';

export default {
  head: {
    title: '写真の墨消しとコラージュ – 個人情報を隠す',
    description:
      'スクリーンショットや写真の個人情報を黒く塗りつぶし、文字の透かしを入れ、複数の画像を1枚につなげます。',
  },
} satisfies Texts;
