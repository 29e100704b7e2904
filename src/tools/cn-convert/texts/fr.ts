import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Simplified and Traditional Chinese',
    description: 'Convert common Chinese characters between Simplified and Traditional forms',
    keywords: ['Chinese converter', 'simplified Chinese', 'traditional Chinese', '繁简转换'],
  },
} satisfies Texts;
