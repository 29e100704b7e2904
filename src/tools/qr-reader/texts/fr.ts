import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Lecteur de QR codes – Décoder une image',
    description:
      'Lisez le texte ou le lien d’un QR code à partir d’une photo ou d’une capture d’écran. L’image reste sur votre appareil.',
    keywords: ['lecteur de QR code', 'décodeur QR', 'scanner un QR code', 'décoder une image QR'],
  },
  picker: {
    prompt: 'Déposez une image de code QR ici ou sélectionnez un fichier depuis votre appareil',
    hint: "JPG, PNG ou WebP jusqu'à 25 Mo",
    buttonLabel: 'Sélectionner une image de code QR',
  },
  errors: {
    notAnImage: 'Sélectionnez une image JPG, PNG ou WebP contenant un code QR.',
    fileTooLarge: "L'image doit mesurer 25 Mo ou moins.",
    tooManyPixels: 'Chaque image est limitée à 40 millions de pixels.',
    noCode: "Aucun code QR n'a été trouvé. Essayez une image claire, complète, avec un contraste plus fort.",
    unreadable: "L'image ne peut pas être lue. Choisissez une image intègre et réessayez.",
  },
  reading: 'Décodage du code QR…',
  decoded: 'Code QR décodé.',
  preview: 'Image de code QR à décoder',
  resultLabel: 'Contenu décodé',
  copy: 'Copier le contenu',
  copied: 'Contenu décodé copié.',
  copyFailed:
    'Le navigateur ne pouvait pas copier automatiquement. Sélectionnez le texte décodé ci-dessous et copiez-le manuellement.',
  openLink: 'Ouvrir le lien décodé',
  privacy: "L'image et son contenu décodé restent dans ce navigateur et ne sont jamais envoyés.",
} satisfies Texts;
