import type {Texts} from './en.ts';

export default {
  send: 'Invia al computer',
  close: 'Torna al risultato',
  instruction:
    'Sul computer, apri {address}. Seleziona «Apri fotocamera» e inquadra il codice qui sotto finché il computer non conferma che il file è stato verificato.',
  preparing: 'Preparazione del codice QR…',
  failed: 'Impossibile generare il codice. Controlla il nome del file oppure genera nuovamente il file.',
  limit: 'Il trasferimento ottico supporta file non vuoti fino a 10 MB. Comprimi o riduci prima il file.',
  qr: 'Codice QR animato per il trasferimento di file',
  pause: 'Metti in pausa',
  resume: 'Riprendi la riproduzione',
} satisfies Texts;
