import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Testeur d’expressions régulières – Résultats en direct',
    description:
      'Testez une expression régulière sur votre texte et voyez chaque correspondance surlignée pendant la saisie.',
    keywords: ['testeur de regex', 'expression régulière', 'correspondance regex', 'tester une regex'],
  },
  pattern: 'Expression régulière',
  patternPlaceholder: 'p. ex. \\d{3}-\\d{4}',
  flags: 'Options',
  flagNames: {g: 'Global', i: 'Ignorer la casse', m: 'Multiligne', s: 'Dotall'},
  text: 'Texte de test',
  textPlaceholder: 'Saisissez le texte à tester…',
  matches: 'Correspondances\u00A0: {count}',
  noMatch: 'Aucune correspondance',
  details: 'Détail des correspondances',
  match: 'Index {index}\u00A0: {text}',
  groups: 'Groupes\u00A0: [{groups}]',
  timeout: 'L’expression a pris plus de 250\u00A0ms et a été interrompue pour que l’application reste réactive.',
  failed: 'Impossible d’exécuter l’expression.',
} satisfies Texts;
