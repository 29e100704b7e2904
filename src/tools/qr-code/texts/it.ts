import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generatore di codici QR – Crea e salva in PNG',
    description:
      'Trasforma un testo o un indirizzo web in un codice QR e salvalo in PNG. Il codice viene creato sul tuo dispositivo.',
    keywords: ['generatore di codici QR', 'creare QR code', 'codice QR PNG', 'da link a codice QR'],
  },
  workspace: 'Modalità QR',
  tabList: 'Seleziona una modalità QR',
  plain: {
    tab: 'QR standard',
    hint: 'Un codice QR standard, non criptato. Chiunque lo abbia può leggerne il contenuto.',
    loading: 'Caricamento codici QR standard...',
  },
  vok: {
    tab: 'Cifrato con Vok',
    hint: 'I messaggi Vok QR sono criptati in maniera end-to-end. Solo il dispositivo che ha creato il QR di ricezione può aprire un messaggio QR, una sola volta. Cambiare modalità nasconde il contenuto sensibile e disattiva la telecamera.',
    loading: 'Caricamento della cifratura Vok…',
  },
  form: {
    label: 'Testo o URL',
    size: 'Dimensione',
    hint: 'Il codice QR si aggiorna automaticamente mentre digitate o lo modifiche.',
    failure: "Impossibile generare un codice QR. Verifica l'input e riprova.",
    image: 'Codice QR',
    save: 'Salva codice QR',
    share: 'Condividi il codice QR',
    copy: 'Copia testo',
  },
} satisfies Texts;
