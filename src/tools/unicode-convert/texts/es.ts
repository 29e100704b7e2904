import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de Unicode – De texto a \\uXXXX y viceversa',
    description: 'Convierte texto en secuencias de escape \\uXXXX y esas secuencias en texto.',
    keywords: ['conversor de Unicode', 'escape Unicode', 'secuencia \\u', 'Unicode a texto'],
  },
  decode: {
    inputLabel: 'Cadena Unicode',
    placeholder: 'Escribe una cadena Unicode con formato \\u…',
    failure: 'No se ha podido decodificar: la cadena Unicode no es válida',
  },
} satisfies Texts;
