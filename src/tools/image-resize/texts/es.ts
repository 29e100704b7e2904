import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Resize Image – Change Width and Height',
    description: 'Change the width and height of an image, keep its proportions and choose the output format.',
    keywords: ['resize image', 'change image size', 'image resizer', 'image dimensions'],
  },
  width: 'Anchura (píxeles)',
  height: 'Altura (píxeles)',
  keepAspect: 'Mantener el aspecto original',
  quality: 'Calidad de salida: {percent}%',
  resize: 'Redimensionar imagen',
  resizing: 'Redimensionando…',
  outOfBounds:
    'La anchura y la altura deben estar entre 1 y 12000 píxeles, con un máximo total de 40 millones de píxeles.',
  failed: 'La imagen no se pudo redimensionar. Reduzca las dimensiones de salida y inténtelo de nuevo.',
  preview: 'Vista previa de la imagen redimensionada',
} satisfies Texts;
