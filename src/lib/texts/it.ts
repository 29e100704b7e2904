/*
 * Holds the Italian wording of the shared words, in the shape that the English file sets. “Escape”
 * stays as a loanword in the three entries about it, so they should change together.
 */
import type {Texts} from './en.ts';

/**
 * The nested groups `encode`, `decode` and `library` are checked as strictly as the top level:
 * leaving out `library.retry` fails the type check too.
 */
export default {
  copy: 'Copia',
  copied: 'Copiato ✓',
  clear: 'Cancella',
  swap: 'Scambia',
  encode: {
    label: 'Codifica',
    inputLabel: 'Testo di input',
    placeholder: 'Inserisci il testo da codificare…',
    heading: 'Risultato codificato',
    failure: 'Codifica non riuscita',
  },
  decode: {
    label: 'Decodifica',
    heading: 'Risultato decodificato',
  },
  result: 'Risultato',
  resultReady: 'Risultato pronto',
  escape: 'Applica escape',
  unescape: 'Rimuovi escape',
  escapedInput: 'Testo con escape',
  liveHint: 'Il risultato si aggiorna mentre scrivi.',
  blankInput: 'Inserisci prima un testo',
  library: {
    loading: 'Caricamento…',
    failed: 'Una parte di questo strumento non è stata caricata. Riprova o ricarica la pagina.',
    retry: 'Riprova',
    reload: 'Ricarica la pagina',
  },
  processedLocally: 'Elaborato completamente nel vostro browser — nessun dato viene inviato a un server',
  staysOnDevice: 'Elaborato completamente nel tuo browser — i file non lasciano il dispositivo',
} satisfies Texts;
