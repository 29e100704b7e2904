import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR',
    description: 'Eine Offline-QR-Nachricht an ein bestimmtes Gerät senden und dort einmal öffnen.',
    keywords: ['vok', 'Offline-Nachricht', 'Einmal-QR-Code', 'Empfangs-QR-Code'],
  },
} satisfies Texts;
