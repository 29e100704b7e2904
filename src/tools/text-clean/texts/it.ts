import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Pulizia del testo – Rimuovi i duplicati e ordina le righe',
    description: 'Rimuovi le righe vuote o duplicate, elimina gli spazi superflui e ordina le righe di un elenco.',
    keywords: ['pulizia del testo', 'rimuovere righe duplicate', 'ordinare righe', 'eliminare spazi'],
  },
} satisfies Texts;
