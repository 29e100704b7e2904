import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Oscuramento e collage di foto',
    description: 'Copri i dati privati, aggiungi una filigrana di testo o unisci più screenshot in un’unica immagine.',
  },
} satisfies Texts;
