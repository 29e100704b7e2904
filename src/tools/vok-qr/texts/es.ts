import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR',
    description: 'Envía un mensaje QR sin conexión a un dispositivo concreto. Se abre una sola vez.',
    keywords: ['vok', 'mensaje sin conexión', 'QR de un solo uso', 'QR de recepción'],
  },
} satisfies Texts;
