import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Recortar imagem – Proporção livre ou fixa',
    description: 'Arraste para recortar uma imagem livremente ou em 1:1, 4:3 ou 16:9 e guarde-a em JPEG, PNG ou WebP.',
    keywords: ['recortar imagem', 'cortar imagem', 'recortar fotografia', 'proporção da imagem'],
  },
} satisfies Texts;
