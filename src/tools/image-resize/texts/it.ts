import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Ridimensiona immagine – Cambia larghezza e altezza',
    description: 'Modifica larghezza e altezza di un’immagine, se vuoi mantenendo le proporzioni, e scegli il formato.',
    keywords: ['ridimensionare immagine', 'cambiare dimensioni immagine', 'ridimensionare foto', 'dimensioni in pixel'],
  },
} satisfies Texts;
