import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Lecteur de QR codes – Décoder une image',
    description:
      'Lisez le texte ou le lien d’un QR code à partir d’une photo ou d’une capture d’écran. L’image reste sur votre appareil.',
    keywords: ['lecteur de QR code', 'décodeur QR', 'scanner un QR code', 'décoder une image QR'],
  },
} satisfies Texts;
