import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL Encoder and Decoder – Percent-Encoding',
    description: 'Encode special characters for use in a URL, or decode percent-encoded text.',
    keywords: ['URL encoder', 'URL decoder', 'percent-encoding', 'encodeURIComponent'],
  },
  encode: {
    placeholder: '输入要编码的文本或 URL…',
  },
  decode: {
    placeholder: '输入要解码的 URL 编码字符串…',
  },
  failure: '转换失败：输入格式无效',
} satisfies Texts;
