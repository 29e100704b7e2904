import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Comparador de textos – Encuentra las diferencias',
    description: 'Compara dos textos línea por línea y mira qué se ha añadido y qué se ha eliminado.',
    keywords: ['comparador de textos', 'comparar textos', 'diff de texto', 'buscar diferencias'],
  },
  original: {label: 'Texto original', placeholder: 'Pega el texto original…'},
  changed: {label: 'Texto modificado', placeholder: 'Pega el texto modificado…'},
  hint: 'La comparación se actualiza en cuanto cambia uno de los textos.',
  clearBoth: 'Borrar ambos',
  tooManyLines: 'Cada texto admite hasta 1000 líneas.',
} satisfies Texts;
