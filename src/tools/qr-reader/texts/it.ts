import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR Code Reader – Decode a QR Image',
    description: 'Read the text or link in a QR code from a picture or screenshot. The image stays on your device.',
    keywords: ['QR code reader', 'QR decoder', 'scan QR code', 'decode QR image'],
  },
} satisfies Texts;
