import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Comprime una foto al tamaño que necesitas',
    description:
      'Reduce una foto a menos de 200 KB, 500 KB, 1 MB o el tamaño que indiques, o elige tú el formato y la calidad.',
    keywords: [
      'comprimir foto',
      'compresor de imágenes',
      'comprimir a 200 KB',
      'comprimir a 500 KB',
      'reducir el peso de una imagen',
      'tamaño máximo',
    ],
  },
} satisfies Texts;
