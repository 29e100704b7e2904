import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Leitor de códigos QR – Ler o QR de uma imagem',
    description:
      'Leia o texto ou a ligação de um código QR numa fotografia ou captura de ecrã. A imagem não sai do seu dispositivo.',
    keywords: ['leitor de códigos QR', 'descodificador QR', 'digitalizar código QR', 'ler QR de uma imagem'],
  },
} satisfies Texts;
