import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Resize Image – Change Width and Height',
    description: 'Change the width and height of an image, keep its proportions and choose the output format.',
    keywords: ['resize image', 'change image size', 'image resizer', 'image dimensions'],
  },
  width: 'Largura (pixels)',
  height: 'Altura (pixels)',
  keepAspect: 'Manter a proporção original',
  quality: 'Qualidade de saída: {percent}%',
  resize: 'Redimensionar imagem',
  resizing: 'Redimensionamento...',
  outOfBounds: 'A largura e a altura devem estar entre 1 e 12000 píxeis, com um total máximo de 40 milhões de píxeis.',
  failed: 'A imagem não pôde ser redimensionada. Reduza as dimensões de saída e tente novamente.',
  preview: 'pré-visualização da imagem redimensionada',
} satisfies Texts;
