import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Teste de expressões regulares – Resultados enquanto escreve',
    description: 'Teste uma expressão regular no seu texto e veja as correspondências realçadas à medida que escreve.',
    keywords: ['teste de regex', 'expressão regular', 'correspondências de regex', 'testar regex'],
  },
  pattern: 'Expressão regular',
  patternPlaceholder: 'p. ex., \\d{3}-\\d{4}',
  flags: 'Modificadores',
  flagNames: {g: 'Global', i: 'Ignorar maiúsculas', m: 'Multilinha', s: 'Dotall'},
  text: 'Texto de teste',
  textPlaceholder: 'Introduza o texto a testar…',
  matches: 'Correspondências: {count}',
  noMatch: 'Sem correspondências',
  details: 'Detalhes das correspondências',
  match: 'Índice {index}: {text}',
  groups: 'Grupos: [{groups}]',
  timeout: 'A expressão demorou mais de 250 ms e foi interrompida para a aplicação continuar a responder.',
  failed: 'Não foi possível executar a expressão.',
} satisfies Texts;
