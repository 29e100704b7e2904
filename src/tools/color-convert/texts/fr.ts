import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertisseur de couleurs – HEX, RGB et HSL',
    description: 'Convertissez des couleurs entre HEX, RGB et HSL, avec un aperçu qui suit votre saisie.',
    keywords: ['convertisseur de couleurs', 'HEX en RGB', 'RGB en HSL', 'code couleur'],
  },
  pickColor: 'choisir une couleur',
} satisfies Texts;
