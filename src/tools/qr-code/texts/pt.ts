import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Gerador de códigos QR – Guardar em PNG',
    description:
      'Transforme um texto ou um endereço Web num código QR e guarde-o como imagem PNG. O código é criado no seu dispositivo.',
    keywords: ['gerador de códigos QR', 'criar código QR', 'código QR em PNG', 'URL para código QR'],
  },
} satisfies Texts;
