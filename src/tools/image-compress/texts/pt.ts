import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Comprimir uma fotografia até ao tamanho pretendido',
    description:
      'Reduza uma fotografia para menos de 200 KB, 500 KB, 1 MB ou outro tamanho que indicar, ou escolha o formato e a qualidade.',
    keywords: [
      'comprimir fotografia',
      'compressor de imagens',
      'comprimir para 200 KB',
      'comprimir para 500 KB',
      'reduzir tamanho da imagem',
      'tamanho máximo',
    ],
  },
} satisfies Texts;
