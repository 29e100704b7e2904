import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Générateur de QR codes – Créer et enregistrer en PNG',
    description:
      'Transformez un texte ou une adresse web en QR code et enregistrez-le en PNG. Le code est créé sur votre appareil.',
    keywords: ['générateur de QR code', 'créer un QR code', 'QR code PNG', 'lien en QR code'],
  },
  workspace: 'Mode code QR',
  tabList: 'Sélectionnez un mode code QR',
  plain: {
    tab: 'QR standard',
    hint: "Un code QR standard, non chiffré. Tout le monde qui l'a peut lire son contenu.",
    loading: 'Chargement des codes QR standards…',
  },
  vok: {
    tab: 'Chiffré avec Vok',
    hint: 'Les messages Vok QR sont chiffrés de bout en bout. Seul le dispositif qui a créé le QR de réception peut ouvrir un message QR, une seule fois. Changer de mode cache le contenu sensible et arrête la caméra.',
    loading: 'Chargement du chiffrement Vok…',
  },
  form: {
    label: 'Texte ou URL',
    size: 'Taille',
    hint: 'Le code QR se met à jour automatiquement quand vous tapez ou modifiez sa taille.',
    failure: "Impossible de générer un code QR. Vérifiez l'entrée et réessayez.",
    image: 'QR code',
    save: 'Enregistrer le code QR',
    share: 'Partager le code QR',
    copy: 'Copier le texte',
  },
} satisfies Texts;
