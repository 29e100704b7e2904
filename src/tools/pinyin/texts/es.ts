import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chino a pinyin – Con marcas o números de tono',
    description: 'Convierte caracteres chinos a pinyin con marcas de tono, con números de tono o sin tonos.',
    keywords: ['conversor de pinyin', 'Hanzi', 'mandarín', 'romanización', '汉字转拼音'],
  },
} satisfies Texts;
