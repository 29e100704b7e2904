import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Recortar imagen – Proporción libre o fija',
    description: 'Arrastra para recortar una imagen libremente o en 1:1, 4:3 o 16:9, y guárdala como JPEG, PNG o WebP.',
    keywords: ['recortar imagen', 'recortador de imágenes', 'recortar foto', 'relación de aspecto'],
  },
} satisfies Texts;
