import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Text Cleaner – Remove Duplicates and Sort Lines',
    description: 'Remove duplicate and empty lines, trim spaces, and sort the lines of a list.',
    keywords: ['text cleaner', 'remove duplicate lines', 'sort lines', 'trim whitespace'],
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
  note: 'Elaborato completamente nel tuo browser — i file non lasciano il dispositivo',
} satisfies Texts;
