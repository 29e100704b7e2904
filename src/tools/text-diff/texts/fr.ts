import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Comparaison de textes – Repérer les différences',
    description: 'Comparez deux textes ligne par ligne et voyez ce qui a été ajouté ou supprimé.',
    keywords: ['comparer deux textes', 'comparateur de textes', 'diff de texte', 'trouver les différences'],
  },
  original: {label: 'Texte d’origine', placeholder: 'Collez le texte d’origine…'},
  changed: {label: 'Texte modifié', placeholder: 'Collez le texte modifié…'},
  hint: 'La comparaison se met à jour dès que l’un des textes change.',
  clearBoth: 'Tout effacer',
  tooManyLines: 'Chaque texte peut compter jusqu’à 1\u202F000 lignes.',
} satisfies Texts;
