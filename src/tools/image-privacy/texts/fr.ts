import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Masquage et collage de photos',
    description:
      'Masquez les informations privées, ajoutez un texte en filigrane ou assemblez des captures d’écran en une seule image.',
  },
  choose: 'Choisir des images',
  change: 'Changer d’images',
  prompt: 'Choisissez une image pour y masquer des données ou ajouter un filigrane, ou plusieurs à assembler.',
  hint: 'Jusqu’à 20 images de 25 Mio chacune. JPG, PNG, WebP et HEIC sur les appareils compatibles.',
  selected: {
    one: '{n} image choisie',
    other: '{n} images choisies',
  },
  result: 'Image modifiée',
  compress: 'Compresser l’image',
  pdf: 'Convertir en PDF',
  back: 'Revenir à l’édition',
  followOnFailed:
    'Impossible de charger cet outil. Vos modifications sont conservées : revenez en arrière et enregistrez l’image.',
  loader: {
    reading: 'Lecture des images…',
    tooLarge: 'Ces images dépassent la capacité de l’éditeur. Choisissez moins d’images ou des images plus petites.',
    unreadable: 'Impossible de lire une image. Choisissez-la de nouveau ou convertissez-la en PNG ou JPEG.',
  },
  editor: {
    label: 'Éditeur de photos',
    tools: 'Outils d’édition',
    cannotDraw: 'Impossible d’afficher cette taille. Retirez une image ou rognez ses bords.',
    generate: 'Créer le PNG',
    generating: 'Création…',
    reset: 'Réinitialiser',
    ready: 'La copie PNG est prête. Votre original reste intact.',
    failed: 'Impossible de créer le PNG. Essayez avec une image plus petite.',
  },
  tabs: {
    arrange: 'Assembler',
    redact: 'Masquer',
    watermark: 'Filigrane',
  },
  arrange: {
    intro: 'Les images s’assemblent de haut en bas. Rognez les bords qui se chevauchent.',
    moveUp: 'Monter',
    moveUpLabel: 'Monter l’image {n}',
    moveDown: 'Descendre',
    moveDownLabel: 'Descendre l’image {n}',
    remove: 'Retirer',
    removeLabel: 'Retirer l’image {n}',
    top: 'Rogner en haut (px)',
    bottom: 'Rogner en bas (px)',
  },
  redact: {
    hint: 'Touchez deux coins opposés ou tracez la zone à la souris.',
    secondCorner: 'Premier coin placé. Touchez le coin opposé pour finir.',
    undo: 'Retirer le dernier',
    cancelCorner: 'Annuler le tracé',
  },
  pixelForm: {
    title: 'Masquer par coordonnées',
    left: 'Gauche',
    top: 'Haut',
    width: 'Largeur',
    height: 'Hauteur',
    add: 'Ajouter un masque',
  },
  watermark: {
    label: 'Texte du filigrane répété',
    placeholder: 'p. ex. Réservé au dossier de location',
  },
  preview: {
    title: 'Aperçu',
    zoom: 'Zoom',
    fitWidth: 'Ajuster',
    viewport: 'Aperçu défilant de l’image',
    canvas: 'Image modifiée',
    scaled: ' · Réduite à la taille maximale',
  },
  scan: {
    start: 'Trouver les infos privées',
    about: 'Repère numéros, e-mails et QR codes dans l’image.',
    running: 'Analyse sur cet appareil…',
    cancel: 'Annuler l’analyse',
    failed: 'L’analyse locale a échoué. Réessayez ou marquez les zones à la main.',
  },
  review: {
    found: 'Vérifiez les zones numérotées. Décochez les erreurs ou marquez les oublis, puis appliquez.',
    empty: 'Aucun résultat. Vérifiez l’aperçu et marquez les zones oubliées.',
    apply: 'Appliquer ({n})',
    discard: 'Ignorer les suggestions',
  },
  kinds: {
    phone: 'Téléphone',
    email: 'E-mail',
    qr: 'QR code',
    manual: 'Zone manuelle',
  },
} satisfies Texts;
