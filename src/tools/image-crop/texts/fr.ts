import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Recadrer une image – Proportions libres ou fixes',
    description: 'Recadrez une image librement ou en 1:1, 4:3 ou 16:9, puis enregistrez-la en JPEG, PNG ou WebP.',
    keywords: ['recadrer une image', 'rogner une image', 'recadrer une photo', "proportions d'image"],
  },
  caption: 'Glisser pour sélectionner la zone de recadrage',
  area: "Zone de découpage de l'image. Déplacez pour la sélectionner, ou utilisez les champs numériques ci-dessous.",
  aspectRatio: "Ratio d'aspect",
  free: 'Libre',
  width: 'Width',
  height: 'Height',
  crop: "Recadrer l'image",
  cropping: 'Recadrage…',
  failed: "L'image ne peut pas être découpée. Sélectionnez à nouveau la zone de découpage et réessayez.",
  preview: "Aperçu de l'image recadrée",
} satisfies Texts;
