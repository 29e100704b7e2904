import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Redimensionner une image – Modifier largeur et hauteur',
    description:
      'Modifiez la largeur et la hauteur d’une image, avec ou sans maintien des proportions, et choisissez son format.',
    keywords: [
      'redimensionner une image',
      "changer la taille d'une image",
      'redimensionner une photo',
      "dimensions d'une image",
    ],
  },
} satisfies Texts;
