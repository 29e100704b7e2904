import type {Texts} from './en.ts';

export default {
  copy: 'Copia',
  copied: 'Copia ✓',
  clear: 'Cancella',
  swap: 'Scambia',
  liveHint: 'Il risultato si aggiorna mentre scrivi.',
  blankInput: 'Inserisci qualcosa',
  processedLocally: 'Elaborato completamente nel vostro browser — nessun dato viene inviato a un server',
} satisfies Texts;
