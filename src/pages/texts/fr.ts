import type {Texts} from './en.ts';

export default {
  home: {
    title: ['Vos outils du quotidien.', 'Prêts à l’emploi.'],
    intro: 'Comptez les mots, compressez des images, organisez vos PDF et mettez du code en forme.',
    offline: 'L’essentiel fonctionne hors ligne',
    local: 'Fichiers traités en local',
    tools: 'outils',
    messageTitle: 'Message à lecture unique',
    messageText: 'Un lien à usage unique, ou un QR code hors ligne pour un seul appareil.',
    transferTitle: 'Transfert optique de fichiers',
    transferText: 'Passez un fichier d’un appareil à l’autre, de l’écran à la caméra.',
  },
  favorites: {
    title: 'Favoris',
    intro: 'Vos favoris sont enregistrés sur cet appareil. Touchez l’étoile d’un outil pour l’ajouter ou le retirer.',
  },
  settings: {
    title: 'Réglages',
    intro: 'Les fonctions essentielles sont disponibles hors ligne.',
    language: 'Langue',
    network: 'Réseau',
    networkText: 'La création d’un lien à usage unique nécessite une connexion Internet',
    data: 'Données',
    dataText: 'Le traitement des fichiers et le chiffrement des messages à lecture unique se font sur cet appareil',
    keys: 'Clés Vok',
    keysText: 'Cet appareil protège la clé de chaque QR de réception et la supprime à l’ouverture du message',
    help: 'Aide et informations',
    website: 'Site web et outils en ligne',
    websiteText: 'S’ouvre dans le navigateur et nécessite une connexion Internet',
    privacy: 'Confidentialité',
    privacyText: 'Traitement local, Vok QR et liens à usage unique',
    about: 'À propos de Quorvane',
    aboutText: 'Nos principes et les mises à jour',
    version: 'Version {version} · Édition multilingue hors ligne',
  },
  notFound: {
    title: 'Page introuvable',
    text: 'La page que vous cherchez n’existe pas.',
    home: 'Retour à l’accueil',
  },
  messages: {
    title: 'Messages à lecture unique',
    intro:
      'Envoyez un message QR hors ligne à un appareil précis, ou créez un lien que le destinataire ouvrira sur le Web.',
    description:
      'Envoyez un message QR hors ligne à un seul appareil, ou créez un lien à usage unique à ouvrir sur le Web.',
  },
} satisfies Texts;
