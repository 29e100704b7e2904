import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Ritaglia immagine – Proporzioni libere o fisse',
    description: 'Ritaglia un’immagine liberamente o in 1:1, 4:3 o 16:9 e salvala in JPEG, PNG o WebP.',
    keywords: ['ritagliare immagine', 'ritaglio immagini', 'ritagliare foto', 'proporzioni immagine'],
  },
} satisfies Texts;
