/*
 * Italian wording for the image forms, with the same keys as the English one.
 */
import type {Texts} from './en.ts';

/**
 * `unreadable` is the answer to every loading failure except too many pixels, so it has to stay
 * general about the cause.
 */
export default {
  prompt: "Trascina un'immagine qui o scegline da dispositivo",
  hint: 'JPG, PNG o WebP fino a 25 MB',
  choose: "Scegli un'immagine",
  format: 'Formato di output',
  wrongType: "Seleziona un'immagine JPG, PNG o WebP.",
  tooLarge: "L'immagine deve essere di dimensione massima 25 MB.",
  tooManyPixels: 'Ogni immagine può contenere al massimo 40 milioni di pixel.',
  unreadable: "Quest'immagine non può essere letta. Seleziona un file JPG, PNG o WebP intatto.",
  processedLocally: "L'immagine viene elaborata in questo browser e non viene mai caricata",
  otherFormat: "L'immagine è stata invece esportata dal dispositivo in {format}.",
} satisfies Texts;
