import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Redimensionar imagem – Alterar a largura e a altura',
    description:
      'Altere a largura e a altura de uma imagem, mantenha a proporção se quiser e escolha o formato de saída.',
    keywords: ['redimensionar imagem', 'alterar tamanho da imagem', 'redimensionar fotografia', 'dimensões da imagem'],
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
