/*
 * Provides the Italian about, privacy and terms texts and the two labels that go with them. The
 * module does nothing beyond building one object when it is first loaded; a consumer such as the
 * privacy page takes an entry and passes the same object on, without copying it. Importers
 * therefore share it and must only read it: satisfies checks the literal against Texts but does
 * not make these arrays readonly, and nothing freezes them. Texts itself exists only for type
 * checking, so the English strings are not loaded through this import.
 */
import type {Texts} from './en.ts';

/**
 * The privacy intro refers in words to the section on link monouso and limits it to versions that
 * include the feature, so renaming or removing that section means editing the intro as well. The
 * reader is addressed as tu (Scopri, sul tuo dispositivo), and the recurring terms are link
 * monouso, codice di ritiro, and crittografare with decrittografare. Names such as Vok QR, Secure
 * Enclave and Android Keystore stay untranslated, while keychain becomes portachiavi. As the
 * strings are single-quoted, forms like l’app need the typographic apostrophe or an escaped
 * straight one.
 */
export default {
  back: 'Torna alle impostazioni',
  breadcrumbs: 'Percorso di navigazione',
  about: {
    title: 'Informazioni su Quorvane',
    description: 'Scopri Quorvane, i suoi principi sulla privacy e come viene aggiornata l’app.',
    intro: 'Quorvane è una raccolta di strumenti che funziona sul tuo dispositivo, senza account.',
    sections: [
      {
        heading: 'Che cosa offre',
        body: 'Strumenti per testi, sviluppo, immagini, PDF, calcoli e codici QR. Una volta installata l’app, le funzioni principali sono disponibili anche senza connessione.',
      },
      {
        heading: 'I nostri principi',
        body: [
          'Con gli strumenti offline, i dati che inserisci e i risultati restano sul tuo dispositivo.',
          'Quando crei un link monouso, il messaggio viene crittografato sul tuo dispositivo prima di essere inviato al servizio.',
          'Niente pubblicità, statistiche di utilizzo o servizi di IA.',
          'Nessun account e nessun abbonamento.',
        ],
      },
      {
        heading: 'Manutenzione',
        body: 'L’app viene aggiornata perché resti sicura, compatibile e precisa nei risultati. Gli aggiornamenti arrivano dal tuo app store o come pacchetto di installazione.',
      },
    ],
  },
  privacy: {
    title: 'Informativa sulla privacy',
    description: 'Scopri come Quorvane tratta i dati sul tuo dispositivo.',
    intro:
      'Questa informativa riguarda l’app Quorvane. La sezione sui link monouso vale solo per le versioni che includono questa funzione.',
    sections: [
      {
        heading: 'Elaborazione locale',
        body: [
          'Gli strumenti offline elaborano sul tuo dispositivo i dati che inserisci, i file e i risultati.',
          'L’app non usa account, pubblicità o statistiche di utilizzo e non invia richieste a servizi di IA.',
        ],
      },
      {
        heading: 'Link monouso',
        body: [
          'L’app crittografa il messaggio sul tuo dispositivo, poi invia al nostro servizio web il messaggio crittografato e un identificativo di ricerca derivato dal codice di ritiro.',
          'Il servizio li conserva entrambi per 5 minuti al massimo e li elimina non appena il messaggio viene ritirato. Usa gli indirizzi IP per limitare la frequenza con cui vengono creati i link.',
          'Il browser del destinatario decrittografa il messaggio sul suo dispositivo. Chiunque abbia il link o il codice di ritiro può aprire il messaggio.',
        ],
      },
      {
        heading: 'Immagini condivise con Quorvane',
        body: 'Quando condividi immagini dalla galleria o dal gestore di file, lo strumento legge sul tuo dispositivo quelle che hai scelto e ne ricava, ad esempio, una foto compressa o un PDF. Puoi poi salvare il risultato o inviarlo a un’altra app dal menu di condivisione del sistema.',
      },
      {
        heading: 'Vok QR',
        body: [
          'Nella versione web, le chiavi restano nell’archivio locale del browser. Su iOS, la chiave monouso è protetta dal Secure Enclave o, in sua assenza, da un elemento del portachiavi vincolato al dispositivo. Su Android, le chiavi monouso sono protette da Android Keystore.',
          'I messaggi vengono crittografati e decrittografati sul dispositivo. Una volta verificata l’autenticità di un messaggio, la chiave privata corrispondente viene eliminata prima che il messaggio sia mostrato.',
          'Le versioni web, iOS e Android usano lo stesso protocollo QR e sono compatibili tra loro. Le immagini QR che salvi o condividi passano alla funzione di sistema che scegli.',
        ],
      },
      {
        heading: 'Eliminazione dei dati',
        body: 'Se disinstalli l’app, vengono rimossi i suoi dati locali e le sue chiavi in Android Keystore; se cancelli i dati del sito, vengono rimosse le chiavi salvate nel browser. Su iOS, una nuova installazione elimina al primo avvio gli elementi di Vok rimasti nel portachiavi. iOS segnala uno screenshot solo dopo che è stato acquisito, mentre Android blocca gli screenshot di sistema e la visualizzazione su schermi non sicuri. Nessuna piattaforma può impedire a un altro dispositivo di fotografare lo schermo.',
      },
    ],
  },
  terms: {
    title: 'Condizioni d’uso',
    description: 'Limiti d’uso e avvertenze di sicurezza di Quorvane.',
    intro: 'Leggi queste condizioni prima di usare Quorvane. Ultimo aggiornamento: 16 luglio 2026.',
    sections: [
      {
        heading: 'Verifica dei risultati',
        body: 'Controlla di persona tutto ciò che riguarda decisioni importanti, codice di produzione, impostazioni di sicurezza, documenti ufficiali e calcoli finanziari.',
      },
      {
        heading: 'Uso lecito',
        body: [
          'Rispetta la legge. Sei responsabile di ciò che inserisci e dei risultati.',
          'Non usare l’app per elaborare o diffondere contenuti che non hai il diritto di utilizzare.',
        ],
      },
      {
        heading: 'Dati sensibili',
        body: 'Vok QR rende più difficile leggere un messaggio più di una volta. Non è un sistema gestito per la condivisione di segreti e non può impedire screenshot o foto dello schermo.',
      },
      {
        heading: 'Dati locali',
        body: 'Le chiavi locali e i messaggi non letti non si possono recuperare se disinstalli l’app, ne cancelli i dati o perdi il dispositivo.',
      },
    ],
  },
} satisfies Texts;
