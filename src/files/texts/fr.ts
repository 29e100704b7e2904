/*
 * Holds the French wording in the shape taken from the English object, nested groups included.
 * Whoever adds a text there has to add it here too, or the check at the end of the object fails.
 */
import type {Texts} from './en.ts';

/**
 * Texts with a straight apostrophe, such as "Enregistrer l'image", stand in double quotes, since
 * in single quotes the apostrophe would end the string. `Mio` is the French sign for MiB, so the
 * limits in `readFailed` are the same 25 and 100 as in English.
 */
export default {
  saveImage: "Enregistrer l'image",
  shareImage: "Partager l'image",
  savePdf: 'Enregistrer le PDF',
  sharePdf: 'Partager le PDF',
  panel: {
    saving: 'Enregistrement en cours…',
    sharing: 'Partage…',
    saveFailed: 'Impossible de sauvegarder le fichier. Réessayez.',
    shareFailed: 'Impossible de partager le fichier. Réessayez.',
    shareReady: 'Votre fichier est prêt. Cliquez à nouveau sur Partager.',
    unsupported: 'Votre appareil ne peut pas partager ce format. Vous pouvez toutefois enregistrer le fichier.',
  },
  rename: {
    name: 'Nom du fichier',
    invalid: 'Utilisez un nom de fichier plus court, sans symboles de chemin ni caractères de contrôle.',
  },
  preview: {
    image: 'Aperçu image',
    pdf: 'Aperçu PDF',
    close: 'Fermer',
    previous: 'Précédent',
    next: 'Suivant',
    page: 'Page {page} of {count}',
    unavailable: "Le prévisualisation n'est pas disponible. Vous pouvez toutefois enregistrer ou partager le fichier.",
  },
  sharedImages: {
    reading: 'Lecture des images partagées…',
    readFailed:
      'Impossible de lire les images partagées. Choisissez au maximum 20 images, dans la limite de 25 Mio et 40 mégapixels par image et de 100 Mio au total.',
    otherUses: 'Autres utilisations des originaux partagés',
    links: {
      'id-card-a4': 'Placer les deux côtés sur une même page A4',
      'image-privacy': 'Masquer, ajouter un filigrane ou assembler',
      'image-compress': "Comprimer l'original partagé",
      'image-to-pdf': 'Créer un PDF à partir des originaux partagés',
    },
  },
} satisfies Texts;
