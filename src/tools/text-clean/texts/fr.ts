import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Text Cleaner – Remove Duplicates and Sort Lines',
    description: 'Remove duplicate and empty lines, trim spaces, and sort the lines of a list.',
    keywords: ['text cleaner', 'remove duplicate lines', 'sort lines', 'trim whitespace'],
  },
  inputLabel: "Texte d'entrée",
  placeholder: 'Collez votre texte ici, un élément par ligne...',
  operationsLabel: 'Opérations',
  operations: {
    dedup: 'Supprimer les lignes doublées',
    'sort-asc': 'Tri A → Z',
    'sort-desc': 'Tri Z → A',
    'remove-empty': 'Supprimer les lignes vides',
    trim: 'Supprimer les espaces blancs',
    reverse: "Inverser l'ordre des lignes",
  },
  lineCount: 'Lignes :',
  note: 'Traitement complet dans votre navigateur — les fichiers ne quittent jamais votre appareil',
} satisfies Texts;
