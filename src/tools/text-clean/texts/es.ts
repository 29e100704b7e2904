import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Text Cleaner – Remove Duplicates and Sort Lines',
    description: 'Remove duplicate and empty lines, trim spaces, and sort the lines of a list.',
    keywords: ['text cleaner', 'remove duplicate lines', 'sort lines', 'trim whitespace'],
  },
  inputLabel: 'Texto de entrada',
  placeholder: 'Pega tu texto aquí, un elemento por línea...',
  operationsLabel: 'Operaciones',
  operations: {
    dedup: 'Eliminar líneas duplicadas',
    'sort-asc': 'Ordenar A → Z',
    'sort-desc': 'Ordenar Z → A',
    'remove-empty': 'Eliminar líneas vacías',
    trim: 'Quitar espacios en blanco',
    reverse: 'Invertir orden de líneas',
  },
  lineCount: 'Líneas:',
  note: 'Procesado completamente en tu navegador — los archivos nunca abandonan tu dispositivo',
} satisfies Texts;
