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
  decode: {
    inputLabel: 'Cadeia hexadecimal',
    placeholder: 'Introduza uma cadeia hexadecimal, p. ex., 48 65 6C 6C 6F…',
    failure: 'Não foi possível descodificar: a cadeia hexadecimal não é válida',
  },
} satisfies Texts;
