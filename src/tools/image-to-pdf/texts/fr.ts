import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Image en PDF – Convertir des JPG, PNG et WebP',
    description:
      'Ordonnez des images JPG, PNG ou WebP et enregistrez-les en un seul PDF. Vos images restent sur votre appareil.',
    keywords: ['image en PDF', 'JPG en PDF', 'PNG en PDF', 'photos en PDF'],
  },
  picker: {
    prompt: 'Déposez des images ici ou sélectionnez des fichiers depuis votre appareil',
    hint: 'JPG, PNG, WebP et HEIC sur les appareils compatibles. Jusqu’à 20 images, 100 Mo et 80 millions de pixels au total.',
    buttonLabel: 'Sélectionner les images',
  },
  refusals: {
    type: 'Sélectionnez un JPG, PNG, WebP ou une image HEIC supportée par votre appareil.',
    size: 'Chaque image doit faire 25 Mo ou moins.',
    count: "Vous pouvez ajouter jusqu'à {limit} images.",
    totalSize: 'La taille totale des images ne doit pas dépasser 100 Mo.',
  },
  list: {
    heading: 'Ordre des pages',
    summary: '{count} images · {size}',
  },
  pageSize: {
    label: 'Taille de la page',
    a4: 'A4 (orientation automatique)',
    original: 'Adapter à chaque image',
  },
  margin: {
    label: 'Marge de page',
    none: 'Aucun',
    small: 'Petit',
    large: 'Grand',
  },
  create: 'Créer un PDF',
  creating: 'Création du PDF…',
  status: {
    converting: 'Conversion des images…',
    processing: 'Processing image {index} of {count}…',
    done: 'Created a {count}-page PDF.',
  },
  failures: {
    imageTooLarge: 'Chaque image est limitée à 40 millions de pixels.',
    totalPixels: 'Les images ne doivent pas dépasser 80 millions de pixels au total.',
    unreadable:
      'Impossible de lire « {name} ». Retirez cette image et essayez à nouveau ; les autres images et leur ordre sont conservés.',
    other: "Le PDF ne peut pas être créé. Vérifiez l'espace disponible et réessayez.",
  },
  note: 'Les images sont traitées dans ce navigateur et ne sont jamais envoyées',
} satisfies Texts;
