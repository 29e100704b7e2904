import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Imagen a PDF – Convierte JPG, PNG y WebP',
    description: 'Ordena imágenes JPG, PNG o WebP y guárdalas en un solo PDF. Las imágenes no salen de tu dispositivo.',
    keywords: ['imagen a PDF', 'JPG a PDF', 'PNG a PDF', 'fotos a PDF'],
  },
} satisfies Texts;
