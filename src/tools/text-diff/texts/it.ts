import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Confronto testi – Trova le differenze',
    description: 'Confronta due testi riga per riga e scopri che cosa è stato aggiunto e che cosa eliminato.',
    keywords: ['confronto testi', 'confrontare due testi', 'diff di testo', 'trovare differenze'],
  },
  original: {label: 'Testo originale', placeholder: 'Incolla il testo originale…'},
  changed: {label: 'Testo modificato', placeholder: 'Incolla il testo modificato…'},
  hint: 'Il confronto si aggiorna appena cambia uno dei due testi.',
  clearBoth: 'Cancella entrambi',
  tooManyLines: 'Ogni testo può avere al massimo 1.000 righe.',
} satisfies Texts;
