import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片转 PDF – 支持 JPG、PNG、WebP',
    description: '排好顺序，把 JPG、PNG 或 WebP 图片合成一个 PDF。全程在本机处理。',
    keywords: ['图片转 PDF', 'JPG 转 PDF', 'PNG 转 PDF', '照片转 PDF'],
  },
} satisfies Texts;
