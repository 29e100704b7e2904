import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON para TypeScript – Gerar interfaces',
    description: 'Gere interfaces TypeScript a partir de um objeto JSON. Os dados não saem do seu dispositivo.',
    keywords: ['JSON para TypeScript', 'interface TypeScript', 'tipos de JSON', 'gerar interfaces'],
  },
  rootName: 'Nome da interface raiz',
  input: 'Entrada JSON',
  convert: 'Converter para TypeScript',
  output: 'Saída TypeScript',
  outputHint: 'As interfaces TypeScript aparecem aqui…',
  blank: 'Introduza primeiro o JSON',
  invalid: 'JSON inválido: {reason}',
} satisfies Texts;
