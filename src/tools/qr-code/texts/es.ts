import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generador de códigos QR – Guárdalos como PNG',
    description:
      'Convierte un texto o una dirección web en un código QR y guárdalo como imagen PNG. El código se crea en tu dispositivo.',
    keywords: ['generador de códigos QR', 'crear código QR', 'código QR en PNG', 'URL a código QR'],
  },
} satisfies Texts;
