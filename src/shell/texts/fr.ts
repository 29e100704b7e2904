import type {Texts} from './en.ts';

export default {
  description: 'Des outils hors ligne pour vos fichiers de tous les jours, et des messages QR à lecture unique.',
  brandLabel: 'Quorvane',
  navigationLabel: 'Navigation principale',
  tabs: {
    home: 'Accueil',
    tools: 'Outils',
    favorites: 'Favoris',
    settings: 'Réglages',
  },
  addFavorite: 'Ajouter aux favoris',
  removeFavorite: 'Retirer des favoris',
  back: 'Retour à la page qui a ouvert cet outil',
  shareTool: "Partager l'outil",
  shareThisTool: 'Partager cet outil',
  toolLinkCopied: 'Tool link copied',
  copyToolLink: 'Copiez manuellement le lien de cet outil',
  errorTitle: "Une erreur s'est produite",
  errorMessage: "La page n'a pas pu se charger. Veuillez réessayer.",
  retry: 'Réessayer',
} satisfies Texts;
