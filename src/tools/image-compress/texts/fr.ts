import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Compresser une photo à la taille voulue',
    description:
      'Faites passer une photo sous 200 Ko, 500 Ko, 1 Mo ou la taille de votre choix, ou réglez vous-même le format et la qualité.',
    keywords: [
      'compresser une photo',
      "compression d'images",
      'compresser à 200 Ko',
      'compresser à 500 Ko',
      "réduire le poids d'une image",
      'taille cible',
    ],
  },
} satisfies Texts;
