import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Autenticatore 2FA – Genera codici TOTP',
    description:
      'Genera codici 2FA a tempo da una chiave segreta Base32 o da un URI otpauth. I codici vengono calcolati sul tuo dispositivo.',
    keywords: ['autenticatore 2FA', 'generatore TOTP', 'codice monouso', 'autenticazione a due fattori', 'otpauth'],
  },
  secret: {
    label: 'Incolla qui la chiave 2FA',
    placeholder: 'Chiave o URI otpauth',
    clear: 'Cancella chiave',
    show: 'Mostra chiave',
    hide: 'Nascondi chiave',
    help: 'Incolla una chiave Base32 o un URI otpauth completo. Sono ammessi spazi, trattini e «=» finali.',
    uriHelp: 'Account, algoritmo, cifre e intervallo vengono letti dall’URI.',
  },
  paste: {
    label: 'Incolla dagli appunti',
    failed: 'Impossibile leggere gli appunti. Tieni premuto il campo per incollare.',
    empty: 'Gli appunti non contengono testo',
  },
  privacy:
    'Incolla una chiave segreta per ottenere subito un codice. La chiave resta solo nella memoria di questa pagina e non viene inviata né salvata. Se ricarichi o lasci la pagina, viene cancellata.',
  settings: {
    heading: 'Impostazioni manuali',
    algorithm: 'Algoritmo',
    digits: 'Lunghezza del codice',
    digitsChoice: '{digits} cifre',
    period: 'Intervallo di aggiornamento',
    periodChoice: '{seconds} secondi',
  },
  code: {
    heading: 'Codice monouso',
    awaited: 'Inserisci una chiave segreta per vedere subito il codice',
    copy: 'Copia codice monouso',
    copied: 'Copiato',
    refresh: 'Si aggiorna tra {seconds} s',
    digits: '{digits} cifre',
  },
  errors: {
    SECRET_TOO_SHORT: 'La chiave segreta è troppo corta. Controlla di averla copiata per intero.',
    INVALID_BASE32: 'La chiave segreta non è in Base32 valido. Può contenere solo A–Z e 2–7.',
    INVALID_URI: 'L’URI otpauth non è valido',
    TOTP_ONLY: 'Questo strumento supporta solo TOTP, basato sul tempo, e non HOTP',
    UNSUPPORTED_ALGORITHM: 'L’URI usa un algoritmo non supportato',
    UNSUPPORTED_DIGITS: 'L’URI deve richiedere un codice di 6 o 8 cifre',
    INVALID_PERIOD: 'L’intervallo dell’URI deve essere compreso tra 15 e 120 secondi',
    WEB_CRYPTO_UNAVAILABLE: 'Questo browser non può calcolare i codici in modo sicuro',
  },
  unreadable: 'Impossibile leggere la chiave segreta. Controlla il testo inserito.',
} satisfies Texts;
