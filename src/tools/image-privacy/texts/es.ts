import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Ocultación de datos y collage de fotos',
    description: 'Tapa datos privados, añade un texto como marca de agua o une capturas en una sola imagen.',
  },
} satisfies Texts;
