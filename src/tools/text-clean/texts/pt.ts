import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Limpeza de texto – Remover duplicados e ordenar linhas',
    description: 'Remova linhas duplicadas ou vazias, retire os espaços a mais e ordene as linhas de uma lista.',
    keywords: ['limpar texto', 'remover linhas duplicadas', 'ordenar linhas', 'remover espaços'],
  },
  inputLabel: 'Texto de entrada',
  placeholder: 'Coloque o seu texto aqui, um item por linha...',
  operationsLabel: 'Operações',
  operations: {
    dedup: 'Remover linhas duplicadas',
    'sort-asc': 'Ordenar A → Z',
    'sort-desc': 'Ordenar Z → A',
    'remove-empty': 'Remover linhas vazias',
    trim: 'Remover espaços em branco no início e no fim',
    reverse: 'Inverter ordem das linhas',
  },
  lineCount: 'Linha:',
} satisfies Texts;
