import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR',
    description: 'Send an offline QR message to one device and open it once',
    keywords: ['vok', 'offline message', 'one-time QR', 'inbox QR'],
  },
} satisfies Texts;
