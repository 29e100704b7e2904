/*
 * French wording of the A4 ID card tool, in the formal address, with the English texts imported as
 * a type alone.
 */
import type {Texts} from './en.ts';

/**
 * Apostrophes in the single-quoted wording are curly and need no escaping; the two keywords with a
 * straight one stand in double quotes instead. `readError` gives the size in Mio, the French MiB,
 * so the number stays 25: the same number in Mo would mean 25,000,000 bytes rather than
 * 26,214,400.
 */
export default {
  head: {
    title: 'Pièce d’identité sur A4',
    description:
      'Alignez le recto et le verso d’une carte, précisez l’usage en filigrane et imprimez en taille réelle sur une page A4.',
    keywords: ["carte d'identité", "pièce d'identité", 'A4', 'recto verso', 'photocopie', 'PDF', 'watermark'],
  },
  sides: ['Recto', 'Verso'],
  photos: 'Photos de la carte',
  pick: 'Choisir une photo',
  change: 'Remplacer',
  shoot: 'Caméra',
  swap: 'Inverser les faces',
  adjust: 'Aligner les coins',
  guide:
    'Faites glisser chaque point sur un coin de la carte, ou touchez le point puis le coin. Affinez avec les touches fléchées.',
  corners: ['En haut à gauche', 'En haut à droite', 'En bas à droite', 'En bas à gauche'],
  rotate: 'Pivoter à droite',
  preview: 'Aperçu avant impression A4',
  watermark: 'Usage en filigrane (facultatif)',
  placeholder: 'p. ex. Pour inscription uniquement',
  print: 'Imprimez sur A4 en taille réelle (100 %).',
  measure: 'Chaque face mesure 85,60 × 53,98 mm',
  make: 'Créer le PDF d’une page',
  busy: 'Traitement…',
  adjustSide: 'Ajuster :',
  capture: 'Prendre la photo',
  cancel: 'Fermer la caméra',
  cameraError: 'Impossible d’ouvrir la caméra. Vérifiez les autorisations ou choisissez une photo existante.',
  readError:
    'Choisissez une image JPG, PNG, WebP ou HEIC prise en charge, de 25 Mio et 40 mégapixels au maximum par photo.',
  pdfError: 'Impossible de créer le PDF. Vérifiez la mémoire disponible et réessayez.',
  needTwo: 'Choisissez une photo pour chaque face.',
  available: 'Votre PDF d’une page est prêt.',
  readingShared: 'Lecture des photos partagées…',
  sharedError: 'Impossible de lire les photos partagées. Choisissez-les à nouveau.',
} satisfies Texts;
