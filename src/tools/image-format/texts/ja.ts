import type {Texts} from './en.ts';

export default {
  head: {
    title: '画像形式変換 – PNG・JPEG・WebP',
    description: '画像をPNG、JPEG、WebPの間で変換します。処理はデバイス上で完結します。',
    keywords: ['画像形式変換', 'PNG JPEG変換', 'JPEG WebP変換', 'WebP PNG変換'],
  },
} satisfies Texts;
