import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape Encoder and Decoder – JavaScript escape()',
    description: 'Encode text the way JavaScript’s escape() does, with %XX and %uXXXX, and decode it back.',
    keywords: ['JavaScript escape', 'unescape', 'escape encoder', '%u encoding'],
  },
  decode: {
    placeholder: 'Escribe la cadena escapada, p. ej., %u4F60%u597D…',
    failure: 'No se ha podido decodificar: la cadena escapada no es válida',
  },
} satisfies Texts;
