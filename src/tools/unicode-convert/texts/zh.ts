/*
 * Simplified Chinese texts for the page head and the decoder, checked against the `Texts` type at
 * compile time.
 */
import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode 编解码 – 中文与 \\uXXXX 互转',
    description: '把文本转为 \\uXXXX 形式的转义序列，或把转义序列还原为文本。',
    keywords: ['Unicode 编码', 'Unicode 解码', '中文转 Unicode', 'Unicode 转中文'],
  },
  decode: {
    inputLabel: 'Unicode 字符串',
    placeholder: '输入 \\u 格式的 Unicode 字符串…',
    failure: '解码失败：输入的不是有效的 Unicode 字符串',
  },
} satisfies Texts;
