import type {Texts} from './en.ts';

export default {
  head: {
    title: '簡体字・繁体字変換 – 中国語の漢字を相互変換',
    description: '中国語のテキストを、簡体字から繁体字へ、繁体字から簡体字へ変換します。',
    keywords: ['中国語変換', '簡体字中国語', '繁体字中国語', '繁简转换'],
  },
} satisfies Texts;
