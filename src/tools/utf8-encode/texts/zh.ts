import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UTF-8 Encoder and Decoder – Text to Bytes',
    description: 'See the UTF-8 bytes of a text in hexadecimal, or turn such bytes back into text.',
    keywords: ['UTF-8 encoder', 'UTF-8 decoder', 'text to bytes', 'UTF-8 hex'],
  },
  decode: {
    inputLabel: 'UTF-8 字节序列',
    placeholder: '输入十六进制字节，例如 48 65 6C 6C 6F…',
    failure: '解码失败：输入的不是有效的 UTF-8 字节序列',
  },
} satisfies Texts;
