import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Limpeza de texto – Remover duplicados e ordenar linhas',
    description: 'Remova linhas duplicadas ou vazias, retire os espaços a mais e ordene as linhas de uma lista.',
    keywords: ['limpar texto', 'remover linhas duplicadas', 'ordenar linhas', 'remover espaços'],
  },
} satisfies Texts;
