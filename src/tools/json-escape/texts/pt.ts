import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape e minificação de JSON',
    description:
      'Aplique escape a um texto para o usar numa cadeia JSON, remova o escape ou retire os espaços a mais de um JSON.',
    keywords: ['escape de JSON', 'remover escape de JSON', 'minificar JSON', 'cadeia JSON'],
  },
  escape: {
    placeholder: 'Cole o texto a que quer aplicar escape…',
  },
  unescape: {
    placeholder: 'Cole a cadeia com escape…',
  },
  compress: {
    label: 'Minificar',
    inputLabel: 'Entrada JSON',
    placeholder: 'Cole o JSON a minificar…',
  },
  failure: 'Não foi possível processar: verifique o texto',
} satisfies Texts;
