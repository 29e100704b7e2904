import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Pulizia del testo – Rimuovi i duplicati e ordina le righe',
    description: 'Rimuovi le righe vuote o duplicate, elimina gli spazi superflui e ordina le righe di un elenco.',
    keywords: ['pulizia del testo', 'rimuovere righe duplicate', 'ordinare righe', 'eliminare spazi'],
  },
  inputLabel: 'Testo di input',
  placeholder: 'Incolla il tuo testo qui, un elemento per riga...',
  operationsLabel: 'Operazioni',
  operations: {
    dedup: 'elimina righe duplicate',
    'sort-asc': 'Ordina A → Z',
    'sort-desc': 'Ordina Z → A',
    'remove-empty': 'Elimina righe vuote',
    trim: 'Elimina spazi iniziali e finali',
    reverse: 'Inverti ordine delle righe',
  },
  lineCount: 'Righe:',
} satisfies Texts;
