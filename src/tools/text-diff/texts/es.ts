import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Comparador de textos – Encuentra las diferencias',
    description: 'Compara dos textos línea por línea y mira qué se ha añadido y qué se ha eliminado.',
    keywords: ['comparador de textos', 'comparar textos', 'diff de texto', 'buscar diferencias'],
  },
} satisfies Texts;
