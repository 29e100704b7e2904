import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinês para pinyin – Com marcas ou números de tom',
    description: 'Converta carateres chineses em pinyin com marcas de tom, com números de tom ou sem tons.',
    keywords: ['conversor de pinyin', 'Hanzi', 'mandarim', 'romanização', '汉字转拼音'],
  },
  formats: 'Formato de saída',
  tone: 'Marcas de tom',
  number: 'Números de tom',
  plain: 'Sem tons',
  input: 'Introduza carateres chineses',
  convert: 'converter para Pinyin',
  result: 'resultado em pinyin',
  privacy: 'O teu texto permanece neste dispositivo.',
} satisfies Texts;
