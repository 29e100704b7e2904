import type {Texts} from './en.ts';

export default {
  head: {
    title: '分割 PDF – 逐頁分割或擷取頁面範圍',
    description: '將 PDF 分割成單頁或指定的頁面範圍，再一起儲存為 ZIP 檔，全部在裝置上完成。',
    keywords: ['分割 PDF', 'PDF 分割', '擷取 PDF 頁面', 'PDF 拆頁'],
  },
} satisfies Texts;
