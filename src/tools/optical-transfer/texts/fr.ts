import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Transfert optique – Envoyer des fichiers par QR codes',
    description:
      'Transférez un fichier entre deux appareils sans réseau : l’un fait défiler des QR codes, l’autre les lit avec sa caméra.',
    keywords: [
      'transfert de fichiers hors ligne',
      'QR code animé',
      'transfert entre téléphones',
      'transfert de fichiers web',
      'transfert sans réseau',
    ],
  },
} satisfies Texts;
