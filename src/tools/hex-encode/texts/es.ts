import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador hexadecimal – De texto a hex y viceversa',
    description: 'Convierte texto a hexadecimal y hexadecimal a texto.',
    keywords: ['codificador hexadecimal', 'decodificador hexadecimal', 'texto a hexadecimal', 'hexadecimal a texto'],
  },
  decode: {
    inputLabel: 'Cadena hexadecimal',
    placeholder: 'Escribe una cadena hexadecimal, p. ej., 48 65 6C 6C 6F…',
    failure: 'No se ha podido decodificar: la cadena hexadecimal no es válida',
  },
} satisfies Texts;
