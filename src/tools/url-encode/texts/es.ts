import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador y decodificador de URL – Codificación porcentual',
    description:
      'Codifica caracteres especiales para usarlos en una URL o decodifica un texto con codificación porcentual.',
    keywords: ['codificar URL', 'decodificar URL', 'codificación porcentual', 'encodeURIComponent'],
  },
} satisfies Texts;
