import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Compteur de mots – Mots, caractères et temps de lecture',
    description:
      'Comptez les mots, les caractères, les phrases et les paragraphes d’un texte, et estimez son temps de lecture.',
    keywords: ['compteur de mots', 'nombre de caractères', 'temps de lecture', 'compteur de phrases'],
  },
} satisfies Texts;
