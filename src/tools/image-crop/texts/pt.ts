import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Recortar imagem – Proporção livre ou fixa',
    description: 'Arraste para recortar uma imagem livremente ou em 1:1, 4:3 ou 16:9 e guarde-a em JPEG, PNG ou WebP.',
    keywords: ['recortar imagem', 'cortar imagem', 'recortar fotografia', 'proporção da imagem'],
  },
  caption: 'Arraste para seleccionar a área de corte',
  area: 'Área de recorte da imagem. Arraste para seleccionar ou utiliza os campos numéricos abaixo.',
  aspectRatio: 'Relação de proporções',
  free: 'Livre',
  width: 'Width',
  height: 'Height',
  crop: 'Cortar imagem',
  cropping: 'Cortar…',
  failed: 'A imagem não pôde ser recortada. Selecione novamente a área de recorte e tente novamente.',
  preview: 'Pré-visualização da imagem cortada',
} satisfies Texts;
