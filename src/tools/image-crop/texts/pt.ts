import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Crop Image – Free or Fixed Aspect Ratio',
    description: 'Drag to crop a picture freely or to 1:1, 4:3 and other ratios, and save it in the format you need.',
    keywords: ['crop image', 'image cropper', 'crop photo', 'aspect ratio'],
  },
  caption: 'Arraste para seleccionar a área de corte',
  area: 'Área de recorte da imagem. Arraste para seleccionar ou utiliza os campos numéricos abaixo.',
  aspectRatio: 'Relação de proporções',
  free: 'Grátis',
  width: 'Width',
  height: 'Height',
  crop: 'Cortar imagem',
  cropping: 'Cortar…',
  failed: 'A imagem não pôde ser recortada. Selecione novamente a área de recorte e tente novamente.',
  preview: 'Pré-visualização da imagem cortada',
} satisfies Texts;
