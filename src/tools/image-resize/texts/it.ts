import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Resize Image – Change Width and Height',
    description: 'Change the width and height of an image, keep its proportions and choose the output format.',
    keywords: ['resize image', 'change image size', 'image resizer', 'image dimensions'],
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
