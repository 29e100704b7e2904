import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UTF-8 编解码 – 文本与字节互转',
    description: '以十六进制查看文本的 UTF-8 字节，或把字节还原为文本。',
    keywords: ['UTF-8 编码', 'UTF-8 解码', '中文转 UTF-8', 'UTF-8 字节'],
  },
  decode: {
    inputLabel: 'UTF-8 字节序列',
    placeholder: '输入十六进制字节，例如 48 65 6C 6C 6F…',
    failure: '解码失败：输入的不是有效的 UTF-8 字节序列',
  },
} satisfies Texts;
