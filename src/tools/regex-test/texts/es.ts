import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Probador de expresiones regulares – Coincidencias al instante',
    description: 'Prueba una expresión regular con tu texto y mira las coincidencias resaltadas mientras escribes.',
    keywords: ['probador de regex', 'expresión regular', 'coincidencias de regex', 'probar regex'],
  },
} satisfies Texts;
