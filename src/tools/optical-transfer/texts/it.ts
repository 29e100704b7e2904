/*
 * Holds the Italian wording for moving a file between two devices by QR codes and a camera. It has
 * no logic: one default object carries the strings for the sending side (choice, playing,
 * sendStatus, paused, stopped) and for the receiving side (scanning, guidance, rates, scanDetail,
 * complete), with the page head, the roles and the errors around them. Values such as a frame
 * number or a speed are left as named slots in braces. The compiler compares the keys with the
 * Texts type, so a misspelt key fails the type check instead of reaching a screen.
 */
import type {Texts} from './en.ts';

/**
 * satisfies checks the object without widening it to Texts, so importers still see exactly which
 * groups exist here. A few strings name a label from elsewhere in the object: "Riprendi" in
 * paused.detail and paused.status is playing.resume, and «Ricevi un file» in choice.introduction
 * is roles.receive.title; change them together. The strings in rates share the slot name {value}
 * but each carries its own unit, so 12 gives "Valido 12 fps" in one and "Velocità 12 KB/s" in
 * another. Keys with a hyphen, such as 'too-far', need their quotes to be valid property names.
 */
export default {
  head: {
    title: 'Trasferimento ottico – Invia file con i codici QR',
    description:
      'Trasferisci un file tra due dispositivi senza rete: uno mostra una sequenza di codici QR, l’altro li legge con la fotocamera.',
    keywords: [
      'trasferimento file offline',
      'QR animato',
      'trasferimento tra telefoni',
      'trasferimento file via web',
      'trasferimento senza rete',
    ],
  },
  roles: {
    send: {
      title: 'Invia un file',
      line: 'Mostra il file come una sequenza di codici QR.',
    },
    receive: {
      title: 'Ricevi un file',
      line: 'Apri la fotocamera e continua a inquadrare il dispositivo che invia.',
    },
  },
  offlineNotice:
    'Per il trasferimento bastano i codici QR sullo schermo e la fotocamera dell’altro dispositivo. Non servono rete o server.',
  surface: 'The app',
  choice: {
    heading: 'Scegli un file da inviare',
    introduction:
      'Ideale per file piccoli. Sull’altro dispositivo apri «Ricevi un file» e inquadra i codici QR su questo schermo.',
    choose: 'Scegli file',
    preparing: 'Preparazione dei codici QR…',
    preparingStatus: 'Preparing QR frames…',
    limit: 'Supporta un file fino a {limit}',
    sample: 'Invia un file di esempio',
    back: 'Torna a invio o ricezione',
  },
  playing: {
    heading: 'Continua a inquadrare con l’altro dispositivo',
    changeFile: 'Cambia file',
    code: 'Codice QR in rapida successione per il trasferimento del file',
    loop: 'Ciclo di riproduzione {loop}',
    frames: '{frame} / {length} fotogrammi',
    firstFrame: 'Primo fotogramma in arrivo',
    progress: 'Avanzamento del ciclo di riproduzione attuale',
    pause: 'Metti in pausa',
    resume: 'Riprendi',
    end: 'Termina invio',
    notice:
      'Il trasferimento usa solo lo schermo e la fotocamera. Al termine della ricezione, interrompi manualmente la riproduzione dei codici QR sul dispositivo che invia il file.',
  },
  sendStatus: {
    active: 'Trasferimento QR offline · {fps} FPS',
    'background-paused':
      '{surface} è in background: il trasferimento QR è in pausa e riprenderà da solo in primo piano.',
    resumed: '{surface} è di nuovo in primo piano. Il trasferimento QR è ripreso automaticamente.',
  },
  paused: {
    title: 'Trasferimento sospeso',
    detail: 'Selezionare "Riprendi" qui sotto per proseguire la trasmissione QR',
    status: 'Il trasferimento è in pausa e non viene inviato nulla. Seleziona «Riprendi» per continuare.',
  },
  stopped: {
    title: 'Trasferimento interrotto imprevisto',
    detail: 'Controlla l’errore qui sotto, poi scegli di nuovo il file',
    status: 'Il trasferimento si è interrotto. Segui le indicazioni dell’errore qui sotto.',
  },
  scanning: {
    heading: 'Tieni la fotocamera puntata sullo schermo che invia',
    introduction:
      'Tieni entrambi i dispositivi sbloccati, con l’app in primo piano. I fotogrammi doppi non influiscono sull’avanzamento.',
    waiting: 'In attesa del file',
    startAnywhere: 'Inizia in qualsiasi punto',
    receiving: 'Ricezione',
    blocks: '{received} / {total} blocchi dati · {percent}%',
    progress: 'Avanzamento della ricezione del file',
    notSeen: "Non rilevato — inserisci tutti i quattro angoli all'interno, aspetta il focus e evita riflessi",
    remainingUnknown: 'Il numero di blocchi mancanti compare quando il file viene riconosciuto',
    remaining: "{count} blocchi di dati rimanenti · mantenere il QR completo all'interno del quadro",
    verifying: 'Tutti i blocchi decodificati · verifica dell’integrità',
    camera: 'Vista della fotocamera per leggere i codici QR del file',
    cancel: 'Annulla ricezione',
  },
  guidance: {
    searching: "Posizionare tutti e quattro i vertici del codice QR all'interno del riquadro",
    'too-far': 'Il QR è troppo piccolo — avvicinati e copri la maggior parte del quadro',
    'too-close': 'Il codice QR va oltre i bordi — muovetevi indietro',
    focus: 'Fuori focus o riflessi — tenere fermo',
    aligned: "Il codice QR è completamente all'interno del riquadro — rimanere immobile",
  },
  rates: {
    label: 'Velocità di ricezione',
    valid: 'Valido {value} fps',
    speed: 'Velocità {value} KB/s',
    camera: 'Fotocamera {value} FPS',
  },
  scanDetail: {
    active: 'Ricezione ottica offline · nessun server',
    'background-paused': '{surface} è in background: la scansione è in pausa e riprenderà da sola in primo piano.',
    resumed: '{surface} è di nuovo in primo piano. La scansione è ripresa.',
  },
  complete: {
    heading: 'Verifica file completata',
    save: 'Salva file',
    share: 'Condividi file',
    another: 'Ricevi un altro file',
  },
  errors: {
    size: 'Scegliere un file non vuoto e non superiore a {limit}.',
    unreadable: 'Il file non può essere letto. Prova con un altro file.',
    frames: 'I quadri QR non possono essere generati. Scegli nuovamente il file.',
    camera:
      'La telecamera non può essere aperta. Permetti a questa app di utilizzare la telecamera nelle impostazioni del sistema.',
    decoder: 'Il decoder QR ad alta velocità non è riuscito a caricarsi. Riapri il ricevitore.',
    integrity:
      'Il file non ha ancora superato la verifica. Mantenere la scansione in modo che il frame corretto può ripararlo.',
  },
} satisfies Texts;
