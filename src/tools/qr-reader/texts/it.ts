import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Lettore di codici QR – Decodifica un’immagine',
    description:
      'Leggi il testo o il link di un codice QR da una foto o da uno screenshot. L’immagine resta sul tuo dispositivo.',
    keywords: ['lettore QR code', 'decodificatore QR', 'scansionare codice QR', 'decodificare immagine QR'],
  },
} satisfies Texts;
