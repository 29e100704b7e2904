import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Text Cleaner – Remove Duplicates and Sort Lines',
    description: 'Remove duplicate and empty lines, trim spaces, and sort the lines of a list.',
    keywords: ['text cleaner', 'remove duplicate lines', 'sort lines', 'trim whitespace'],
  },
  inputLabel: 'Texto de entrada',
  placeholder: 'Coloque o seu texto aqui, um item por linha...',
  operationsLabel: 'Operações',
  operations: {
    dedup: 'Remover linhas duplicadas',
    'sort-asc': 'Ordenar A → Z',
    'sort-desc': 'Ordenar Z → A',
    'remove-empty': 'Remover linhas vazias',
    trim: 'Remover espaços em branco',
    reverse: 'Inverter ordem das linhas',
  },
  lineCount: 'Linha:',
  note: 'Processamento completo no seu navegador — os ficheiros nunca saem do seu dispositivo',
} satisfies Texts;
