import type {Texts} from './en.ts';

export default {
  home: {
    title: ['Strumenti per ogni giorno.', 'Subito pronti.'],
    intro: 'Conta le parole, comprimi le immagini, organizza i PDF e formatta il codice.',
    offline: 'Funzioni principali anche offline',
    local: 'File elaborati in locale',
    tools: 'strumenti',
    messageTitle: 'Invia un messaggio monouso',
    messageText: 'Un link che si apre una volta sola o un QR offline per un solo dispositivo.',
    transferTitle: 'Trasferimento ottico di file',
    transferText: 'Passa un file tra due dispositivi, dallo schermo alla fotocamera.',
  },
  favorites: {
    title: 'Preferiti',
    intro: 'I preferiti restano su questo dispositivo. Tocca la stella di uno strumento per aggiungerlo o rimuoverlo.',
  },
  settings: {
    title: 'Impostazioni',
    intro: 'Le funzioni principali sono disponibili anche offline.',
    language: 'Lingua',
    network: 'Rete',
    networkText: 'Per creare un link monouso serve una connessione a Internet',
    data: 'Dati',
    dataText: 'L’elaborazione dei file e la crittografia dei messaggi monouso avvengono su questo dispositivo',
    keys: 'Chiavi Vok',
    keysText: 'Questo dispositivo protegge la chiave di ogni QR di ricezione e la elimina all’apertura del messaggio',
    help: 'Aiuto e informazioni',
    website: 'Sito web e strumenti online',
    websiteText: 'Si apre nel browser e richiede una connessione a Internet',
    privacy: 'Informativa sulla privacy',
    privacyText: 'Elaborazione locale, Vok QR e link monouso',
    about: 'Informazioni su Quorvane',
    aboutText: 'I nostri principi e gli aggiornamenti',
    version: 'Versione {version} · Edizione offline multilingue',
  },
  notFound: {
    title: 'Pagina non trovata',
    text: 'La pagina che cerchi non esiste.',
    home: 'Torna alla home',
  },
  messages: {
    title: 'Messaggi monouso',
    intro:
      'Invia un messaggio QR offline a un dispositivo specifico o crea un link che il destinatario può aprire sul web.',
    description: 'Invia un messaggio QR offline a un solo dispositivo o crea un link monouso da aprire sul web.',
  },
} satisfies Texts;
