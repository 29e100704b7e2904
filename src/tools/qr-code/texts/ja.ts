import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QRコード作成 – PNG画像で保存',
    description: 'URLやテキストからQRコードを作成し、PNG画像として保存できます。処理はデバイス上で完結します。',
    keywords: ['QRコード作成', 'QRコード生成', 'QRコードPNG', 'URLをQRコードに'],
  },
} satisfies Texts;
