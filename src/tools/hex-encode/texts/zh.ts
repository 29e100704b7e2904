import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hex 编解码 – 文本与十六进制互转',
    description: '把文本转为十六进制，或把十六进制还原为文本。',
    keywords: ['Hex 编码', 'Hex 解码', '字符串转十六进制', '十六进制转字符串'],
  },
  decode: {
    inputLabel: '十六进制字符串',
    placeholder: '输入十六进制字符串，例如 48 65 6C 6C 6F…',
    failure: '解码失败：输入的不是有效的十六进制字符串',
  },
} satisfies Texts;
