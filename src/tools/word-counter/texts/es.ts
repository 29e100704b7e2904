import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Word Counter – Words, Characters and Reading Time',
    description: 'Count the words, characters, sentences and paragraphs of a text and see how long it takes to read.',
    keywords: ['word counter', 'character count', 'reading time', 'sentence counter'],
  },
  inputLabel: 'Pega o escribe texto',
  placeholder: 'Escribe o pega tu texto aquí — las estadísticas se actualizan en tiempo real...',
  figures: {
    chars: 'Caracteres',
    charsNoSpace: 'Sin espacios',
    words: 'Palabras',
    sentences: 'Oraciones',
    paragraphs: 'Parágrafos',
    lines: 'Líneas',
    readingTime: 'Tiempo de lectura',
  },
} satisfies Texts;
