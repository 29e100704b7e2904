import type {Texts} from './en.ts';

export default {
  send: 'Envoyer à l’ordinateur',
  close: 'Revenir au résultat',
  instruction:
    'Sur votre ordinateur, ouvrez {address}. Choisissez « Ouvrir la caméra » et scannez le code ci-dessous jusqu’à ce que l’ordinateur confirme la vérification du fichier.',
  preparing: 'Préparation du QR code…',
  failed: 'Impossible de générer le code. Vérifiez le nom du fichier ou générez-le à nouveau.',
  limit:
    'Le transfert optique prend en charge les fichiers non vides jusqu’à 10 Mo. Compressez ou réduisez d’abord le fichier.',
  qr: 'QR code animé de transfert de fichier',
  pause: 'Mettre la lecture en pause',
  resume: 'Reprendre la lecture',
} satisfies Texts;
