import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Recadrer une image – Proportions libres ou fixes',
    description: 'Recadrez une image librement ou en 1:1, 4:3 ou 16:9, puis enregistrez-la en JPEG, PNG ou WebP.',
    keywords: ['recadrer une image', 'rogner une image', 'recadrer une photo', "proportions d'image"],
  },
} satisfies Texts;
