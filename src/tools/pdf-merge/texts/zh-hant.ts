import type {Texts} from './en.ts';

export default {
  head: {
    title: '合併 PDF – 將多份 PDF 併成一份',
    description: '依想要的順序排列多份 PDF，合併成一個檔案，全部在裝置上完成。',
    keywords: ['合併 PDF', 'PDF 合併', '結合 PDF', 'PDF 合併工具'],
  },
} satisfies Texts;
