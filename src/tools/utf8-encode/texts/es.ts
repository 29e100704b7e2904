import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador y decodificador UTF-8 – De texto a bytes',
    description: 'Consulta en hexadecimal los bytes UTF-8 de un texto o convierte bytes hexadecimales en texto.',
    keywords: ['codificador UTF-8', 'decodificador UTF-8', 'texto a bytes', 'UTF-8 en hexadecimal'],
  },
  decode: {
    inputLabel: 'Secuencia de bytes UTF-8',
    placeholder: 'Escribe bytes en hexadecimal, p. ej., 48 65 6C 6C 6F…',
    failure: 'No se ha podido decodificar: la secuencia de bytes UTF-8 no es válida',
  },
} satisfies Texts;
