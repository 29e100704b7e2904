import type {Texts} from './en.ts';

export default {
  head: {
    title: '圖片轉 PDF – 支援 JPG、PNG 與 WebP',
    description: '排好 JPG、PNG 或 WebP 圖片的順序，儲存成一份 PDF，全部在裝置上完成。',
    keywords: ['圖片轉 PDF', 'JPG 轉 PDF', 'PNG 轉 PDF', '照片轉 PDF'],
  },
} satisfies Texts;
