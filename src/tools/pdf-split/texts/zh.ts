import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF 拆分 – 逐页拆分或按范围提取',
    description: '把 PDF 逐页拆开，或按页码范围提取，再打包保存为 ZIP。全程在本机处理。',
    keywords: ['PDF 拆分', 'PDF 分割', '提取 PDF 页面', 'PDF 分页'],
  },
} satisfies Texts;
