import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape y minificación de JSON',
    description:
      'Escapa un texto para usarlo en una cadena JSON, deshaz el escape o quita los espacios sobrantes de un JSON.',
    keywords: ['escapar JSON', 'quitar escape de JSON', 'minificar JSON', 'cadena JSON'],
  },
} satisfies Texts;
