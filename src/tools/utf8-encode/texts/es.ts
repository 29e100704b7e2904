import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador y decodificador UTF-8 – De texto a bytes',
    description: 'Consulta en hexadecimal los bytes UTF-8 de un texto o convierte bytes hexadecimales en texto.',
    keywords: ['codificador UTF-8', 'decodificador UTF-8', 'texto a bytes', 'UTF-8 en hexadecimal'],
  },
} satisfies Texts;
