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
  width: 'Largeur (pixels)',
  height: 'Hauteur (pixels)',
  keepAspect: "Conserver le rapport d'aspect original",
  quality: 'Qualité de sortie : {percent}%',
  resize: "Redimensionner l'image",
  resizing: 'Redimensionnement…',
  outOfBounds:
    'La largeur et la hauteur doivent être comprises entre 1 et 12000 pixels, pour un total maximal de 40 millions de pixels.',
  failed: "L'image ne peut pas être redimensionnée. Réduisez les dimensions de sortie et réessayez.",
  preview: "Aperçu de l'image redimensionnée",
} satisfies Texts;
