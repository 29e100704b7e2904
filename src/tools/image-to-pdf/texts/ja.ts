import type {Texts} from './en.ts';

export default {
  head: {
    title: '画像をPDFに変換 – JPG・PNG・WebP対応',
    description: 'JPG、PNG、WebPの画像を好きな順に並べて、1つのPDFにまとめます。処理はデバイス上で完結します。',
    keywords: ['画像をPDFに変換', 'JPGをPDFに', 'PNGをPDFに', '写真をPDFに'],
  },
} satisfies Texts;
