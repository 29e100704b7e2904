import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL Encoder and Decoder – Percent-Encoding',
    description: 'Encode special characters for use in a URL, or decode percent-encoded text.',
    keywords: ['URL encoder', 'URL decoder', 'percent-encoding', 'encodeURIComponent'],
  },
} satisfies Texts;
