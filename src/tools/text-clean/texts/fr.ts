import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Nettoyage de texte – Supprimer les doublons et trier',
    description:
      'Supprimez les lignes vides ou en double, retirez les espaces superflus et triez les lignes d’une liste.',
    keywords: ['nettoyer un texte', 'supprimer les doublons', 'trier des lignes', 'supprimer les espaces'],
  },
  inputLabel: "Texte d'entrée",
  placeholder: 'Collez votre texte ici, un élément par ligne...',
  operationsLabel: 'Opérations',
  operations: {
    dedup: 'Supprimer les lignes doublées',
    'sort-asc': 'Tri A → Z',
    'sort-desc': 'Tri Z → A',
    'remove-empty': 'Supprimer les lignes vides',
    trim: 'Supprimer les espaces blancs en début et fin de ligne',
    reverse: "Inverser l'ordre des lignes",
  },
  lineCount: 'Lignes :',
} satisfies Texts;
