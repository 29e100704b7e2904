import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Confronto testi – Trova le differenze',
    description: 'Confronta due testi riga per riga e scopri che cosa è stato aggiunto e che cosa eliminato.',
    keywords: ['confronto testi', 'confrontare due testi', 'diff di testo', 'trovare differenze'],
  },
} satisfies Texts;
