import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor Unicode – De texto para \\uXXXX e vice-versa',
    description: 'Converta texto em sequências de escape \\uXXXX e essas sequências em texto.',
    keywords: ['conversor Unicode', 'escape Unicode', 'sequência \\u', 'Unicode para texto'],
  },
  decode: {
    inputLabel: 'Cadeia Unicode',
    placeholder: 'Introduza uma cadeia Unicode no formato \\u…',
    failure: 'Não foi possível descodificar: a cadeia Unicode não é válida',
  },
} satisfies Texts;
