import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cambiar el tamaño de una imagen – Anchura y altura',
    description:
      'Cambia la anchura y la altura de una imagen, mantén la proporción si quieres y elige el formato de salida.',
    keywords: ['redimensionar imagen', 'cambiar tamaño de imagen', 'escalar foto', 'dimensiones de imagen'],
  },
  width: 'Anchura (píxeles)',
  height: 'Altura (píxeles)',
  keepAspect: 'Mantener la proporción original',
  quality: 'Calidad de salida: {percent}%',
  resize: 'Redimensionar imagen',
  resizing: 'Redimensionando…',
  outOfBounds:
    'La anchura y la altura deben estar entre 1 y 12000 píxeles, con un máximo total de 40 millones de píxeles.',
  failed: 'La imagen no se pudo redimensionar. Reduzca las dimensiones de salida y inténtelo de nuevo.',
  preview: 'Vista previa de la imagen redimensionada',
} satisfies Texts;
