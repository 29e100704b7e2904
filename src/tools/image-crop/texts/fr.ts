import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Crop Image – Free or Fixed Aspect Ratio',
    description: 'Drag to crop a picture freely or to 1:1, 4:3 and other ratios, and save it in the format you need.',
    keywords: ['crop image', 'image cropper', 'crop photo', 'aspect ratio'],
  },
  caption: 'Glisser pour sélectionner la zone de réduction',
  area: "Zone de découpage de l'image. Déplacez pour la sélectionner, ou utilisez les champs numériques ci-dessous.",
  aspectRatio: "Ratio d'aspect",
  free: 'Gratuit',
  width: 'Width',
  height: 'Height',
  crop: "Réduire l'image",
  cropping: 'Réduction…',
  failed: "L'image ne peut pas être découpée. Sélectionnez à nouveau la zone de découpage et réessayez.",
  preview: "Aperçu de l'image réduite",
} satisfies Texts;
