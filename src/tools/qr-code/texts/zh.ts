import type {Texts} from './en.ts';

export default {
  head: {
    title: '二维码生成器 – 文本、网址转二维码',
    description: '输入文本或网址，在本机生成二维码，并保存为 PNG 图片。',
    keywords: ['二维码生成器', '制作二维码', '网址转二维码', '二维码图片'],
  },
} satisfies Texts;
