import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape y minificación de JSON',
    description:
      'Escapa un texto para usarlo en una cadena JSON, deshaz el escape o quita los espacios sobrantes de un JSON.',
    keywords: ['escapar JSON', 'quitar escape de JSON', 'minificar JSON', 'cadena JSON'],
  },
  escape: {
    placeholder: 'Pega el texto que quieres escapar…',
  },
  unescape: {
    placeholder: 'Pega la cadena escapada…',
  },
  compress: {
    label: 'Minificar',
    inputLabel: 'Entrada JSON',
    placeholder: 'Pega el JSON que quieres minificar…',
  },
  failure: 'No se ha podido procesar: revisa el texto',
} satisfies Texts;
