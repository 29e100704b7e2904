/*
 * Portuguese wording for the image forms, checked against the English keys.
 */
import type {Texts} from './en.ts';

/**
 * `otherFormat` is shown beside a finished result whose type differs from the chosen one; it's a
 * note, not an error.
 */
export default {
  prompt: 'Arraste uma imagem aqui ou escolha um ficheiro do seu dispositivo',
  hint: 'JPG, PNG ou WebP até 25 MB',
  choose: 'Escolher uma imagem',
  format: 'Formato de saída',
  wrongType: 'Escolha uma imagem JPG, PNG ou WebP.',
  tooLarge: 'A imagem deve ter 25 MB ou menos.',
  tooManyPixels: 'Cada imagem pode ter, no máximo, 40 milhões de píxeis.',
  unreadable: 'Esta imagem não pôde ser lida. Escolha um ficheiro JPG, PNG ou WebP intacto.',
  processedLocally: 'A tua imagem processa-se neste navegador e nunca é enviada',
  otherFormat: 'O seu dispositivo exportou {format} em vez disso.',
} satisfies Texts;
