import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Ridimensiona immagine – Cambia larghezza e altezza',
    description: 'Modifica larghezza e altezza di un’immagine, se vuoi mantenendo le proporzioni, e scegli il formato.',
    keywords: ['ridimensionare immagine', 'cambiare dimensioni immagine', 'ridimensionare foto', 'dimensioni in pixel'],
  },
  width: 'Larghezza (pixel)',
  height: 'Altezza (pixel)',
  keepAspect: 'Mantieni il rapporto di aspetto originale',
  quality: 'Qualità di output: {percent}%',
  resize: 'Ridimensiona immagine',
  resizing: 'Ridimensionamento…',
  outOfBounds:
    'Larghezza e altezza devono essere comprese tra 1 e 12000 pixel, per un totale massimo di 40 milioni di pixel.',
  failed: "Impossibile ridimensionare l'immagine. Riduci le dimensioni di output e prova ancora.",
  preview: 'Anteprima immagine ridimensionata',
} satisfies Texts;
