import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Image Format Converter – PNG, JPEG and WebP',
    description: 'Convert pictures between PNG, JPEG and WebP. The images stay on your device.',
    keywords: ['image converter', 'PNG to JPEG', 'JPEG to WebP', 'WebP to PNG'],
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
  converted: 'Taille convertie : {format} · {size}',
  processedLocally: 'Traitement complet dans votre navigateur — les fichiers ne quittent jamais votre appareil',
} satisfies Texts;
