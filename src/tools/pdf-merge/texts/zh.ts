import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF 合并 – 多个 PDF 合成一个',
    description: '排好顺序，把多个 PDF 合并成一个文件。全程在本机处理。',
    keywords: ['PDF 合并', '合并 PDF', 'PDF 拼接', 'PDF 合成'],
  },
} satisfies Texts;
