import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR',
    description: 'Envie uma mensagem QR offline para um dispositivo específico. Só abre uma vez.',
    keywords: ['vok', 'mensagem offline', 'QR de utilização única', 'QR de receção'],
  },
} satisfies Texts;
