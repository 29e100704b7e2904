import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Resize Image – Change Width and Height',
    description: 'Change the width and height of an image, keep its proportions and choose the output format.',
    keywords: ['resize image', 'change image size', 'image resizer', 'image dimensions'],
  },
  width: 'Largeur (pixels)',
  height: 'Hauteur (pixels)',
  keepAspect: "Conserver le rapport d'aspect original",
  quality: 'Qualité de sortie : {percent}%',
  resize: "Redimensionner l'image",
  resizing: 'Redimensionnement…',
  outOfBounds:
    'La largeur et la hauteur doivent être comprises entre 1 et 12000 pixels, pour un total maximal de 40 millions de pixels.',
  failed: "L'image ne peut pas être redimensionnée. Réduisez les dimensions de sortie et réessayez.",
  preview: "Aperçu de l'image redimensionnée",
} satisfies Texts;
