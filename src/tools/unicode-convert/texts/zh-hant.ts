import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode 轉換器 – 文字與 \\uXXXX 互轉',
    description: '將文字轉成 \\uXXXX 跳脫序列，或將跳脫序列還原成文字。',
    keywords: ['Unicode 轉換', 'Unicode 編碼', '中文轉 Unicode', 'Unicode 轉中文'],
  },
} satisfies Texts;
