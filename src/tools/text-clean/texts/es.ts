import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Limpiador de texto – Quita duplicados y ordena líneas',
    description:
      'Elimina las líneas duplicadas o vacías, quita los espacios sobrantes y ordena las líneas de una lista.',
    keywords: ['limpiar texto', 'eliminar líneas duplicadas', 'ordenar líneas', 'quitar espacios'],
  },
  inputLabel: 'Texto de entrada',
  placeholder: 'Pega tu texto aquí, un elemento por línea...',
  operationsLabel: 'Operaciones',
  operations: {
    dedup: 'Eliminar líneas duplicadas',
    'sort-asc': 'Ordenar A → Z',
    'sort-desc': 'Ordenar Z → A',
    'remove-empty': 'Eliminar líneas vacías',
    trim: 'Quitar espacios en blanco iniciales y finales',
    reverse: 'Invertir orden de líneas',
  },
  lineCount: 'Líneas:',
} satisfies Texts;
