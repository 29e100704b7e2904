import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Limpiador de texto – Quita duplicados y ordena líneas',
    description:
      'Elimina las líneas duplicadas o vacías, quita los espacios sobrantes y ordena las líneas de una lista.',
    keywords: ['limpiar texto', 'eliminar líneas duplicadas', 'ordenar líneas', 'quitar espacios'],
  },
} satisfies Texts;
