/*
 * Spanish wording for the image forms, checked against the English keys; the type import leaves
 * nothing behind at run time.
 */
import type {Texts} from './en.ts';

/**
 * The 25 MB are written out, not filled in from `MAX_IMAGE_SIZE`, so another limit needs new
 * wording here.
 */
export default {
  prompt: 'Suelta una imagen aquí o elige un archivo desde tu dispositivo',
  hint: 'JPG, PNG o WebP hasta 25 MB',
  choose: 'Elige una imagen',
  format: 'Formato de salida',
  wrongType: 'Elige una imagen en formato JPG, PNG o WebP.',
  tooLarge: 'La imagen debe tener un tamaño de 25 MB o menos.',
  tooManyPixels: 'Cada imagen debe tener como máximo 40 millones de píxeles.',
  unreadable: 'Esta imagen no se puede leer. Elige un archivo JPG, PNG o WebP sin daños.',
  processedLocally: 'Tu imagen se procesa en este navegador y nunca se sube',
  otherFormat: 'Tu dispositivo ha exportado {format} en cambio.',
} satisfies Texts;
