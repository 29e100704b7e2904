import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID Generator – Random v4 UUIDs in Bulk',
    description: 'Generate random version 4 UUIDs, one or many at once: with dashes, without them, or in upper case.',
    keywords: ['UUID generator', 'GUID generator', 'UUID v4', 'random UUID'],
  },
  heading: 'UUIDs generados',
  copyAll: 'Copiar todo',
  generating: 'Generando UUIDs…',
  formats: {
    default: 'Estándar',
    'no-dash': 'Sin guiones',
    upper: 'Mayúsculas',
  },
  count: 'Cuenta: {count}',
  generate: 'Generar {count} Nuevos UUIDs',
  note: 'Generado en tu navegador usando {call}',
} satisfies Texts;
