import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cambiar el tamaño de una imagen – Ancho y alto',
    description:
      'Cambia el ancho y el alto de una imagen, mantén la proporción si quieres y elige el formato de salida.',
    keywords: ['redimensionar imagen', 'cambiar tamaño de imagen', 'escalar foto', 'dimensiones de imagen'],
  },
} satisfies Texts;
