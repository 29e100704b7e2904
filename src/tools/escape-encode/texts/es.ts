import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador de secuencias de escape – escape() de JavaScript',
    description: 'Codifica texto como lo hace escape() en JavaScript, con %XX y %uXXXX, y decodifícalo.',
    keywords: ['escape de JavaScript', 'unescape', 'secuencias de escape', 'codificación %u'],
  },
  decode: {
    placeholder: 'Escribe la cadena escapada, p. ej., %u4F60%u597D…',
    failure: 'No se ha podido decodificar: la cadena escapada no es válida',
  },
} satisfies Texts;
