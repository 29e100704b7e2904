import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Montants en renminbis – Chiffres financiers chinois',
    description:
      'Écrivez un montant en yuans avec les chiffres chinois employés sur les reçus, les factures et les contrats.',
    keywords: ['RMB en majuscules', 'yuans en toutes lettres', 'CNY', 'chiffres financiers', '人民币大写'],
  },
  amount: 'Montant en yuans',
  example: 'Exemple : 1234.56',
  convert: 'Convertir en chiffres chinois',
  invalid: 'Saisissez le montant en chiffres, avec un point : 1234.56.',
  tooLarge: 'Le montant arrondi peut contenir au plus 16 chiffres avant la virgule.',
  privacy: 'Les montants sont arrondis au plus proche fen sur ce dispositif.',
} satisfies Texts;
