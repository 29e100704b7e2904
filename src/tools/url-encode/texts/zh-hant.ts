import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL Encoder and Decoder – Percent-Encoding',
    description: 'Encode special characters for use in a URL, or decode percent-encoded text.',
    keywords: ['URL encoder', 'URL decoder', 'percent-encoding', 'encodeURIComponent'],
  },
  encode: {
    placeholder: '輸入要編碼的文字或網址…',
  },
  decode: {
    placeholder: '輸入要解碼的 URL 編碼字串…',
  },
  failure: '轉換失敗：輸入格式無效',
} satisfies Texts;
