import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Lettore di codici QR – Decodifica un’immagine',
    description:
      'Leggi il testo o il link di un codice QR da una foto o da uno screenshot. L’immagine resta sul tuo dispositivo.',
    keywords: ['lettore QR code', 'decodificatore QR', 'scansionare codice QR', 'decodificare immagine QR'],
  },
  picker: {
    prompt: "Trascina un'immagine QR qui o seleziona un file dal dispositivo",
    hint: 'JPG, PNG o WebP fino a 25 MB',
    buttonLabel: "Seleziona l'immagine del codice QR",
  },
  errors: {
    notAnImage: "Seleziona un'immagine JPG, PNG o WebP che contenga un codice QR.",
    fileTooLarge: "L'immagine deve essere di dimensione massima 25 MB.",
    tooManyPixels: 'Ogni immagine può contenere al massimo 40 milioni di pixel.',
    noCode: "Nessun codice QR è stato trovato. Prova con un'immagine chiara e completa con maggiore contrasto.",
    unreadable: "L'immagine non può essere letta. Seleziona un'immagine intatta e riprova.",
  },
  reading: 'Decodifica del codice QR…',
  decoded: 'Codice QR decodificato.',
  preview: 'Immagine del codice QR da decodificare',
  resultLabel: 'Contenuto decodificato',
  copy: 'Copia contenuto',
  copied: 'Contenuto decodificato copiato.',
  copyFailed:
    'Il browser non poteva copiare automaticamente. Selezionare il testo decodificato qui sotto e copiarlo manualmente.',
  openLink: 'Apri il collegamento decodificato',
  privacy: "L'immagine e il contenuto decodificato rimangono in questo browser e non vengono mai caricati",
} satisfies Texts;
