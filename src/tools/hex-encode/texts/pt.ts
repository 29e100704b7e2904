import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador hexadecimal – De texto para hex e vice-versa',
    description: 'Converta texto para hexadecimal e hexadecimal para texto.',
    keywords: [
      'codificador hexadecimal',
      'descodificador hexadecimal',
      'texto para hexadecimal',
      'hexadecimal para texto',
    ],
  },
} satisfies Texts;
