import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR',
    description: 'Envoyez un message QR hors ligne à un seul appareil. Ouvrez-le une seule fois.',
    keywords: ['vok', 'message hors ligne', 'QR code à usage unique', 'QR code de réception'],
  },
} satisfies Texts;
