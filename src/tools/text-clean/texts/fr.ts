import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Nettoyage de texte – Supprimer les doublons et trier',
    description:
      'Supprimez les lignes vides ou en double, retirez les espaces superflus et triez les lignes d’une liste.',
    keywords: ['nettoyer un texte', 'supprimer les doublons', 'trier des lignes', 'supprimer les espaces'],
  },
} satisfies Texts;
