import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertisseur de formats d’image – PNG, JPEG et WebP',
    description: 'Convertissez des images entre PNG, JPEG et WebP. Vos images restent sur votre appareil.',
    keywords: ["convertisseur d'images", 'PNG en JPEG', 'JPEG en WebP', 'WebP en PNG'],
  },
  prompt: 'Déposez une image ici ou sélectionnez un fichier depuis votre appareil',
  hint: "Formats JPEG, PNG, WebP, GIF et BMP · Jusqu'à 25 Mo",
  choose: 'Choisir une image',
  tooLarge: "La taille maximale de l'image est de 25 Mo.",
  notAnImage: 'Sélectionnez un fichier image.',
  tooManyPixels: 'Chaque image est limitée à 40 millions de pixels.',
  failed: 'Impossible de convertir cette image. Choisissez une autre image ou un autre format et réessayez.',
  target: 'Format cible',
  convert: 'Convertir',
  originalFormat: "Format d'origine",
  originalSize: "Taille d'origine",
  converted: 'Taille convertie : {format} · {size}',
} satisfies Texts;
