import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generatore di codici QR – Crea e salva in PNG',
    description:
      'Trasforma un testo o un indirizzo web in un codice QR e salvalo in PNG. Il codice viene creato sul tuo dispositivo.',
    keywords: ['generatore di codici QR', 'creare QR code', 'codice QR PNG', 'da link a codice QR'],
  },
} satisfies Texts;
