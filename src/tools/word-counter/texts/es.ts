import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Contador de palabras – Caracteres y tiempo de lectura',
    description:
      'Cuenta las palabras, los caracteres, las frases y los párrafos de un texto y mira cuánto se tarda en leerlo.',
    keywords: ['contador de palabras', 'contar caracteres', 'tiempo de lectura', 'contador de frases'],
  },
} satisfies Texts;
