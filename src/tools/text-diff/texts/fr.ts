import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Comparaison de textes – Repérer les différences',
    description: 'Comparez deux textes ligne par ligne et voyez ce qui a été ajouté ou supprimé.',
    keywords: ['comparer deux textes', 'comparateur de textes', 'diff de texte', 'trouver les différences'],
  },
} satisfies Texts;
