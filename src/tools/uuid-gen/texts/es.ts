import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generador de UUID – UUID v4 aleatorios por lotes',
    description:
      'Genera uno o varios UUID aleatorios de la versión 4 a la vez: con guiones, sin guiones o en mayúsculas.',
    keywords: ['generador de UUID', 'generador de GUID', 'UUID v4', 'UUID aleatorio'],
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
