import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinese to Pinyin – Tone Marks or Numbers',
    description: 'Convert Chinese characters to Pinyin with tone marks, with tone numbers or without tones.',
    keywords: ['pinyin converter', 'Hanzi', 'Mandarin', 'romanization', '汉字转拼音'],
  },
} satisfies Texts;
