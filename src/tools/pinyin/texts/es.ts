import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chino a pinyin – Con marcas o números de tono',
    description: 'Convierte caracteres chinos a pinyin con marcas de tono, con números de tono o sin tonos.',
    keywords: ['conversor de pinyin', 'Hanzi', 'mandarín', 'romanización', '汉字转拼音'],
  },
  formats: 'Formato de salida',
  tone: 'Marcas de tono',
  number: 'Números de tono',
  plain: 'Sin tonos',
  input: 'Introduzca caracteres chinos',
  convert: 'Convertir a Pinyin',
  result: 'resultado en pinyin',
  privacy: 'Tu texto permanece en este dispositivo.',
} satisfies Texts;
