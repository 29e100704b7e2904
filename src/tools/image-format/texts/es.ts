import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de formatos de imagen – PNG, JPEG y WebP',
    description: 'Convierte imágenes entre PNG, JPEG y WebP. Las imágenes no salen de tu dispositivo.',
    keywords: ['conversor de imágenes', 'PNG a JPEG', 'JPEG a WebP', 'WebP a PNG'],
  },
} satisfies Texts;
