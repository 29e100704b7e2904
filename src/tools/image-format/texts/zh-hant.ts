import type {Texts} from './en.ts';

export default {
  head: {
    title: '圖片格式轉換 – PNG、JPEG、WebP 轉檔',
    description: '將圖片轉檔為 PNG、JPEG 或 WebP，全部在裝置上完成。',
    keywords: ['圖片轉檔', 'PNG 轉 JPG', 'JPG 轉 WebP', 'WebP 轉 PNG'],
  },
} satisfies Texts;
