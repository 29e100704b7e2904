import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID Generator – Random v4 UUIDs in Bulk',
    description: 'Generate random version 4 UUIDs, one or many at once: with dashes, without them, or in upper case.',
    keywords: ['UUID generator', 'GUID generator', 'UUID v4', 'random UUID'],
  },
  heading: 'UUID generati',
  copyAll: 'Copia tutto',
  generating: 'Generazione dei UUID…',
  formats: {
    default: 'Standard',
    'no-dash': 'Senza trattini',
    upper: 'Maiuscole',
  },
  count: 'Conteggio: {count}',
  generate: 'Genera {count} Nuovi UUID',
  note: 'Generato nel tuo browser usando {call}',
} satisfies Texts;
