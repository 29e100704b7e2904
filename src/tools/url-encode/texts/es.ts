import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador y decodificador de URL – Codificación porcentual',
    description:
      'Codifica caracteres especiales para usarlos en una URL o decodifica un texto con codificación porcentual.',
    keywords: ['codificar URL', 'decodificar URL', 'codificación porcentual', 'encodeURIComponent'],
  },
  encode: {
    placeholder: 'Escribe el texto o la URL que quieres codificar…',
  },
  decode: {
    placeholder: 'Pega la cadena con codificación URL que quieres decodificar…',
  },
  failure: 'No se ha podido convertir: el formato de entrada no es válido',
} satisfies Texts;
