import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Lector de códigos QR – Lee el QR de una imagen',
    description:
      'Lee el texto o el enlace de un código QR en una foto o una captura de pantalla. La imagen no sale de tu dispositivo.',
    keywords: ['lector de códigos QR', 'decodificador QR', 'escanear código QR', 'leer QR de una imagen'],
  },
} satisfies Texts;
