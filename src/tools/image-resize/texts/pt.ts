import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Redimensionar imagem – Alterar a largura e a altura',
    description:
      'Altere a largura e a altura de uma imagem, mantenha a proporção se quiser e escolha o formato de saída.',
    keywords: ['redimensionar imagem', 'alterar tamanho da imagem', 'redimensionar fotografia', 'dimensões da imagem'],
  },
} satisfies Texts;
