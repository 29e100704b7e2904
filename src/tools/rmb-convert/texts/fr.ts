import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Montants en renminbis – Chiffres financiers chinois',
    description:
      'Écrivez un montant en yuans avec les chiffres chinois employés sur les reçus, les factures et les contrats.',
    keywords: ['RMB en majuscules', 'yuans en toutes lettres', 'CNY', 'chiffres financiers', '人民币大写'],
  },
} satisfies Texts;
