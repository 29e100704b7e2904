import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Contador de palabras – Caracteres y tiempo de lectura',
    description:
      'Cuenta las palabras, los caracteres, las oraciones y los párrafos de un texto y mira cuánto se tarda en leerlo.',
    keywords: ['contador de palabras', 'contar caracteres', 'tiempo de lectura', 'contador de frases'],
  },
  inputLabel: 'Pega o escribe texto',
  placeholder: 'Escribe o pega tu texto aquí — las estadísticas se actualizan en tiempo real...',
  figures: {
    chars: 'Caracteres',
    charsNoSpace: 'Sin espacios',
    words: 'Palabras',
    sentences: 'Oraciones',
    paragraphs: 'Párrafos',
    lines: 'Líneas',
    readingTime: 'Tiempo de lectura',
  },
} satisfies Texts;
