import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generador de hashes – SHA-1, SHA-256 y SHA-512',
    description: 'Calcula en tu dispositivo los hashes SHA-1, SHA-256, SHA-384 y SHA-512 de un texto.',
    keywords: ['generador de hashes', 'SHA-256', 'SHA-512', 'SHA-1', 'suma de verificación'],
  },
  placeholder: 'Escribe el texto para calcular su hash…',
  hint: 'Los cuatro hashes se actualizan cuando dejas de escribir.',
  note: 'Procesado completamente en tu navegador — ningún dato sale de tu dispositivo',
} satisfies Texts;
