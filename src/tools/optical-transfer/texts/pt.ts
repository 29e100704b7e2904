import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Transferência ótica de ficheiros – Enviar por códigos QR',
    description:
      'Passe um ficheiro de um dispositivo para outro sem rede: um mostra códigos QR no ecrã e o outro lê-os com a câmara.',
    keywords: [
      'transferir ficheiros offline',
      'QR animado',
      'passar para o telemóvel',
      'transferência de ficheiros na Web',
      'enviar sem rede',
    ],
  },
} satisfies Texts;
