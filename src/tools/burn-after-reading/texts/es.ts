import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Mensaje de un solo uso',
    description: 'Comparte un texto con un enlace cifrado que se abre una sola vez en un plazo de cinco minutos.',
    keywords: [
      'secreto de un solo uso',
      'mensaje de un solo uso',
      'compartir texto temporal',
      'nota que se autodestruye',
      'Burning after reading',
      'código corto',
    ],
  },
} satisfies Texts;
