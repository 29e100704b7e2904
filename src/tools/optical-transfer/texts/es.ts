import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Transferencia óptica de archivos – Envía con códigos QR',
    description:
      'Pasa un archivo de un dispositivo a otro sin red: uno muestra códigos QR en la pantalla y el otro los lee con la cámara.',
    keywords: [
      'transferir archivos sin conexión',
      'QR animado',
      'pasar archivos al móvil',
      'transferencia web de archivos',
      'enviar sin red',
    ],
  },
} satisfies Texts;
