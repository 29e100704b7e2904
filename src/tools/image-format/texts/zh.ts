import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片格式转换 – PNG、JPEG、WebP 互转',
    description: '在 PNG、JPEG 和 WebP 之间转换图片格式。全程在本机处理。',
    keywords: ['图片格式转换', 'PNG 转 JPG', 'JPG 转 WebP', 'WebP 转 PNG'],
  },
} satisfies Texts;
