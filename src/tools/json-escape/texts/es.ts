import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON Escape, Unescape and Minify',
    description: 'Escape JSON for use inside a string, turn it back, or remove all needless white space.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
  },
  escape: {
    placeholder: 'Pega el texto que quieres escapar…',
  },
  unescape: {
    placeholder: 'Pega la cadena escapada…',
  },
  compress: {
    label: 'Minificar',
    inputLabel: 'JSON de entrada',
    placeholder: 'Pega el JSON que quieres minificar…',
  },
  failure: 'No se ha podido procesar: revisa el texto',
} satisfies Texts;
