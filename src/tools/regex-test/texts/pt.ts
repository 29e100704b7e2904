import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Teste de expressões regulares – Resultados enquanto escreve',
    description: 'Teste uma expressão regular no seu texto e veja as correspondências realçadas à medida que escreve.',
    keywords: ['teste de regex', 'expressão regular', 'correspondências de regex', 'testar regex'],
  },
} satisfies Texts;
