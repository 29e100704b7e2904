import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generatore di UUID – UUID v4 casuali in serie',
    description: 'Genera uno o più UUID casuali di versione 4, con trattini, senza trattini o in maiuscolo.',
    keywords: ['generatore di UUID', 'generatore di GUID', 'UUID v4', 'UUID casuale'],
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
