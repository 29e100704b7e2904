/*
 * French wording for the image forms, with the same keys as the English one.
 */
import type {Texts} from './en.ts';

/**
 * `wrongType` and `tooLarge` appear before any decoding, `tooManyPixels` and `unreadable` when
 * loading has failed. Texts with an apostrophe stand in double quotes.
 */
export default {
  prompt: 'Déposez une image ici ou sélectionnez un fichier depuis votre appareil',
  hint: "JPG, PNG ou WebP jusqu'à 25 Mo",
  choose: 'Sélectionner une image',
  format: 'Format de sortie',
  wrongType: 'Sélectionnez une image au format JPG, PNG ou WebP.',
  tooLarge: "L'image doit mesurer 25 Mo ou moins.",
  tooManyPixels: 'Chaque image est limitée à 40 millions de pixels.',
  unreadable: 'Cette image ne peut pas être lue. Choisissez un fichier JPG, PNG ou WebP intact.',
  processedLocally: "Votre image est traitée dans ce navigateur et n'est jamais envoyée",
  otherFormat: 'Votre appareil a exporté en {format} à la place.',
} satisfies Texts;
