import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Générateur de QR codes – Créer et enregistrer en PNG',
    description:
      'Transformez un texte ou une adresse web en QR code et enregistrez-le en PNG. Le code est créé sur votre appareil.',
    keywords: ['générateur de QR code', 'créer un QR code', 'QR code PNG', 'lien en QR code'],
  },
} satisfies Texts;
