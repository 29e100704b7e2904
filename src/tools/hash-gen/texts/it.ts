import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generatore di hash – SHA-1, SHA-256 e SHA-512',
    description: 'Calcola sul tuo dispositivo gli hash SHA-1, SHA-256, SHA-384 e SHA-512 di un testo.',
    keywords: ['generatore di hash', 'SHA-256', 'SHA-512', 'SHA-1', 'calcolo checksum'],
  },
  placeholder: 'Inserisci il testo di cui calcolare l’hash…',
  hint: 'I quattro hash si aggiornano quando smetti di scrivere.',
  note: 'Elaborato completamente nel tuo browser — nessun dato lascia il dispositivo',
} satisfies Texts;
