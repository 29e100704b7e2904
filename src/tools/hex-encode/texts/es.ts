import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador hexadecimal – De texto a hex y viceversa',
    description: 'Convierte texto a hexadecimal y hexadecimal a texto.',
    keywords: ['codificador hexadecimal', 'decodificador hexadecimal', 'texto a hexadecimal', 'hexadecimal a texto'],
  },
} satisfies Texts;
