import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generatore di password – Password casuali e sicure',
    description: 'Genera sul tuo dispositivo password casuali e sicure, con la lunghezza e i caratteri che preferisci.',
    keywords: ['generatore di password', 'password casuale', 'password complessa', 'password sicura'],
  },
  heading: 'Password generate',
  generating: 'Generazione delle password…',
  length: 'Lunghezza della password: {length}',
  symbolSet: 'Set di simboli',
  symbolSets: {
    common: 'Simboli comuni (consigliato)',
    extended: 'Simboli estesi',
  },
  available: 'Disponibili: ',
  generate: 'Genera 5 nuove password',
  note: 'Generate nel tuo browser con {call} — le password non lasciano mai il dispositivo',
} satisfies Texts;
