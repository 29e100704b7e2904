import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinois en pinyin – Tons en accents ou en chiffres',
    description: 'Transcrivez des caractères chinois en pinyin, avec les tons en accents, en chiffres ou sans tons.',
    keywords: ['convertisseur pinyin', 'Hanzi', 'mandarin', 'romanisation', '汉字转拼音'],
  },
  formats: 'Format de sortie',
  tone: 'Marque de ton',
  number: 'Numéros de ton',
  plain: 'Aucun ton',
  input: 'Saisir les caractères chinois',
  convert: 'Convertir en Pinyin',
  result: 'résultat en pinyin',
  privacy: 'Votre texte reste sur ce dispositif.',
} satisfies Texts;
