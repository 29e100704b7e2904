import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QRコード読み取り – 画像やスクリーンショットから',
    description:
      '写真やスクリーンショットに写ったQRコードから、テキストやリンクを読み取ります。処理はデバイス上で完結します。',
    keywords: ['QRコード読み取り', 'QRコードリーダー', 'QRコード画像', 'QRコード解析'],
  },
} satisfies Texts;
