import type {Texts} from './en.ts';

export default {
  head: {
    title: '単位換算 – 234の単位と100の計算ツール',
    description: '長さ、重さ、温度、電力などの単位を換算します。暮らしの計算や、空調、データセンターの計算もできます。',
    keywords: ['単位換算', '単位変換', 'kVA計算', '冷凍トン', 'PUE計算'],
  },
} satisfies Texts;
