/*
 * Carries the Italian wording for the same one-time QR exchange, from choosing how to send,
 * through both sides' steps, to the notices shown when a message is hidden. Callers receive a
 * plain object through the default export and read strings by key; nothing is computed or
 * formatted in this module. The type import ties its keys to the English object during compilation
 * and leaves no trace in the output. Because keys are the contract and wording is free, sentences
 * can be reordered or rephrased to suit Italian as long as the key names and the placeholders
 * inside the strings stay as they are.
 */
import type {Texts} from './en.ts';

/**
 * The sentence around the website link is split over three keys, so the outer pieces keep their
 * edge characters: `details.beforeLink` ends with a space and `details.afterLink` opens with ". ".
 * Trimming either would run words together or leave the link without its full stop. In
 * `opened.timer` the seconds sign is part of the string, so n of 30 gives "Nascosto in 30s" and
 * the caller should pass a bare number. `satisfies` checks without annotating, so the export keeps
 * the type inferred from this literal; its strings are still typed `string`, which keeps it
 * assignable wherever the English shape is expected.
 */
export default {
  head: {
    title: 'Vok QR',
    description: 'Invia un messaggio QR offline a un solo dispositivo. Si apre una volta sola.',
    keywords: ['vok', 'messaggio offline', 'QR monouso', 'QR di ricezione'],
  },
  name: 'Vok QR',
  restoring: 'Ripristino dello scambio in corso…',
  choose: {
    heading: 'Come vuoi inviarlo?',
    headingQrOnly: 'Invia o ricevi un messaggio Vok QR',
    link: {
      title: 'Invia un link',
      hint: 'Serve Internet. Il destinatario può leggerlo una volta nel browser, senza l’app.',
    },
    send: {
      title: 'Invia a un dispositivo specifico',
      hint: 'Offline. Scansiona il QR di ricezione Vok del destinatario per crittografare la risposta.',
    },
    receive: {
      title: 'Ricevi su questo dispositivo',
      hint: 'Crea un QR di ricezione Vok, poi torna qui per aprire la risposta.',
    },
  },
  keyStore: {
    android: 'Receiving keys are protected by Android Keystore',
    secureEnclave: 'Receiving keys are protected by Secure Enclave hardware',
    keychain: "Receiving keys are protected by this device's Keychain",
    starting: 'Avvio dell’archivio sicuro…',
    failed: 'Impossibile avviare l’archivio sicuro: per ora la ricezione è disattivata. Riavvia l’app per riprovare.',
  },
  journey: {
    receive: 'Ricevi un messaggio segreto',
    send: 'Invia un messaggio segreto',
    step: '{label} · Passo {n} su 3',
    createLink: 'Crea un link monouso',
  },
  reset: {
    button: 'Ricomincia',
    warning: 'Se ricominci, la chiave attuale viene distrutta. I QR di ricezione già inviati non funzioneranno più.',
    discard: 'Elimina e ricomincia',
    keep: 'Continua questo scambio',
    failed: 'La chiave univoca attuale non può essere eliminata in modo sicuro. Riprova.',
  },
  steps: {
    create: 'Crea un codice QR di ricezione',
    share: 'Dai il QR di ricezione al mittente',
    open: 'Apri il messaggio segreto ricevuto',
    inbox: 'Importa il QR di ricezione del destinatario',
    message: 'Scrivi il messaggio segreto',
    result: 'Rimanda il QR del messaggio',
  },
  create: {
    heading: 'Prepara la ricezione su questo dispositivo',
    hint: 'Il QR di ricezione vale 24 ore. La sua chiave privata monouso non lascia mai questo dispositivo e viene distrutta dopo l’apertura.',
    button: 'Crea QR di ricezione',
    busy: 'Creazione…',
  },
  share: {
    nextTitle: 'Quando arriva il QR del messaggio',
    nextHint: 'Aprilo qui, senza creare un altro QR di ricezione',
    nextButton: 'Importa messaggio',
    image: 'Codice QR di ricezione monouso',
    hint: 'Invia questo QR di ricezione all’altra persona. Il suo messaggio scade insieme al codice: le 24 ore non ripartono. Torna qui quando ti rimanda il QR del messaggio.',
  },
  open: {
    heading: 'Importa il QR del messaggio ricevuto',
    hint: 'Dopo la verifica la chiave viene subito distrutta e il messaggio resta visibile per 30 secondi.',
    importLabel: 'Scegli un’immagine o scansiona con la fotocamera',
    imported: 'QR del messaggio importato',
    importedHint: 'Non è ancora aperto. La chiave viene distrutta solo quando tocchi il pulsante qui sotto.',
    announcement: 'Secret QR imported. The secret is ready to open.',
    button: 'Leggi una volta e distruggi la chiave',
    busy: 'Apertura…',
    importOther: 'Importa il QR di un altro messaggio',
  },
  opened: {
    heading: 'Messaggio aperto. Resta visibile per 30 secondi.',
    timer: 'Nascosto in {n}s',
  },
  finished: {
    heading: 'Questo messaggio non esiste più',
    hint: 'Il messaggio è nascosto e la sua chiave monouso è stata distrutta, quindi non si può riaprire. Crea un nuovo QR di ricezione per ricevere un altro messaggio.',
    button: 'Ricevi un altro messaggio',
  },
  notices: {
    notInForeground: "L'app non è in foreground. Il messaggio non è stato aperto.",
    captureActive:
      'Schermo capturato, mirroring o AirPlay è attivo. Fermalo prima di aprire; la chiave è ancora presente.',
    changedWhileOpening:
      "Lo stato dell'app è cambiato durante l'apertura. La chiave univoca è stata cancellata e il messaggio non verrà mostrato.",
    background: "L'app è uscita dallo schermo principale. Il messaggio è nascosto per sempre.",
    captureStarted:
      "È stato rilevato un'immagine di schermo, un mirroring o un AirPlay. Il messaggio è nascosto per sempre.",
    screenshot: 'iOS ha rilevato una schermata. Il messaggio è ora nascosto, ma la notifica arriva dopo la schermata.',
    timeIsUp: 'La finestra di visualizzazione è finita. Il messaggio è nascosto per sempre.',
  },
  inbox: {
    heading: 'Ti serve il QR di ricezione del destinatario',
    hint: 'Un QR di ricezione creato da te non viene mai riusato qui. Devi importare quello del destinatario.',
    importLabel: 'Scegli l’immagine ricevuta o scansiona direttamente il suo schermo',
  },
  message: {
    imported: 'QR di ricezione del destinatario importato',
    importedHint: 'È stato caricato solo il suo indirizzo di crittografia. Non ha ancora letto nulla.',
    label: 'Messaggio segreto',
    placeholder: 'Scrivi qualcosa da leggere una volta sola…',
    counter: '{n} / {max} byte',
    tooLong: ' · Shorten your message to continue',
    button: 'Crea QR del messaggio',
    busy: 'Crittografia…',
    importOther: 'Importa un altro QR di ricezione',
  },
  result: {
    image: 'Messaggio Vok QR crittografato',
    hint: 'Rimanda questo QR al destinatario. Può aprirlo solo il dispositivo che ha creato il QR di ricezione.',
  },
  shareQr: 'Condividi codice QR',
  import: {
    photo: 'Scegli dalle foto',
    reading: 'Lettura…',
    photoHint: 'Usa un’immagine salvata del codice QR',
    scan: 'Scansiona codice QR',
    scanHint: 'Apri lo scanner con la fotocamera',
  },
  scanner: {
    name: 'Scanner QR',
    preview: 'Anteprima della fotocamera',
    guidance: 'Inquadra l’intero codice QR',
    close: 'Chiudi scanner',
  },
  details: {
    summary: 'Piattaforme e sicurezza',
    beforeLink:
      'Il sito web e le app per iOS e Android funzionano insieme: il destinatario crea un QR di ricezione, il mittente rimanda il QR del messaggio e il destinatario lo apre. ',
    link: 'Apri Vok QR sul sito web',
    afterLink:
      '. Per caricare la pagina serve una connessione, ma crittografia e decrittografia avvengono sul dispositivo.',
    screenshots:
      'iOS nasconde il contenuto quando il sistema segnala uno screenshot o una registrazione. Android usa una finestra protetta per bloccare screenshot e schermi non sicuri. Il sito web non può bloccare gli screenshot, e nessuna piattaforma può impedire a un altro dispositivo di fotografare lo schermo.',
  },
  errors: {
    INVALID_INBOX: 'Questo non è un QR di ricezione valido',
    INBOX_EXPIRED: 'Questo QR di ricezione è scaduto',
    INVALID_MESSAGE_LENGTH: 'Inserisci un messaggio non superiore a 900 byte',
    WRONG_INBOX:
      'Questo messaggio è stato inviato a un altro QR di ricezione. Importa il messaggio destinato a quello attuale.',
    INVALID_CAPSULE: 'Questo messaggio Vok QR non è valido',
    CAPSULE_EXPIRED: 'Questo messaggio è scaduto',
    KEY_DESTROYED: 'La chiave univoca è andata persa, quindi il messaggio non può essere aperto nuovamente',
    DECRYPTION_FAILED: 'La capsula non è stata verificata e potrebbe essere stata modificata',
    NATIVE_FAILURE: 'Il modulo di sicurezza del sistema è temporaneamente indisponibile',
    INVALID_IMAGE: "L'immagine QR non può essere salvata. Creala di nuovo e riprova.",
    QR_NOT_FOUND: 'Nessun codice QR è stato trovato in questa immagine',
    IMAGE_TOO_LARGE: 'Scegli un’immagine QR di meno di 25 MB e meno di 40 milioni di pixel',
    CAMERA_NOT_AVAILABLE:
      "La telecamera non può essere aperta. Permetti l'accesso alla telecamera, oppure scegli un'immagine QR.",
  },
  generalError: 'È successo qualcosa di errato. Verifica il codice QR e riprova.',
} satisfies Texts;
