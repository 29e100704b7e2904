import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinesisch in Pinyin – mit Tonzeichen oder Tonziffern',
    description: 'Wandeln Sie chinesische Schriftzeichen in Pinyin um: mit Tonzeichen, mit Tonziffern oder ohne Töne.',
    keywords: ['Pinyin-Konverter', 'Hanzi', 'Mandarin', 'Umschrift', '汉字转拼音'],
  },
} satisfies Texts;
