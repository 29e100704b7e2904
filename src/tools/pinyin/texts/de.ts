import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinesisch in Pinyin – mit Tonzeichen oder Tonziffern',
    description: 'Wandeln Sie chinesische Schriftzeichen in Pinyin um: mit Tonzeichen, mit Tonziffern oder ohne Töne.',
    keywords: ['Pinyin-Konverter', 'Hanzi', 'Mandarin', 'Umschrift', '汉字转拼音'],
  },
  formats: 'Ausgabeformat',
  tone: 'Tonmarken',
  number: 'Tonnummern',
  plain: 'Keine Töne',
  input: 'Eingeben von Chinesischzeichen',
  convert: 'In Pinyin umwandeln',
  result: 'Pinyin-Ergebnis',
  privacy: 'Ihr Text bleibt auf diesem Gerät.',
} satisfies Texts;
