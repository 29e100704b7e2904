import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR',
    description: 'Invia un messaggio QR offline a un solo dispositivo. Aprilo una volta sola.',
    keywords: ['vok', 'messaggio offline', 'QR monouso', 'QR di ricezione'],
  },
} satisfies Texts;
