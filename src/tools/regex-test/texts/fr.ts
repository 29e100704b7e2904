import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Testeur de regex – Les correspondances en direct',
    description:
      'Testez une expression régulière sur votre texte et voyez chaque correspondance surlignée pendant la saisie.',
    keywords: ['testeur de regex', 'expression régulière', 'correspondance regex', 'tester une regex'],
  },
} satisfies Texts;
