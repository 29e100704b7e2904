/*
 * Traditional Chinese texts for the page head and the decoder, checked against the `Texts` type at
 * compile time.
 */
import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode 轉換器 – 文字與 \\uXXXX 互轉',
    description: '將文字轉成 \\uXXXX 跳脫序列，或將跳脫序列還原成文字。',
    keywords: ['Unicode 轉換', 'Unicode 編碼', '中文轉 Unicode', 'Unicode 轉中文'],
  },
  decode: {
    inputLabel: 'Unicode 字串',
    placeholder: '輸入 \\u 格式的 Unicode 字串…',
    failure: '解碼失敗：輸入的不是有效的 Unicode 字串',
  },
} satisfies Texts;
