import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR-Code-Leser – QR-Code aus einem Bild auslesen',
    description:
      'Lesen Sie Text oder Link eines QR-Codes aus einem Foto oder Screenshot aus. Das Bild bleibt auf Ihrem Gerät.',
    keywords: ['QR-Code lesen', 'QR-Decoder', 'QR-Code scannen', 'QR-Code aus Bild auslesen'],
  },
} satisfies Texts;
