import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Authentificateur 2FA – Générer des codes TOTP',
    description:
      'Générez des codes 2FA temporaires à partir d’une clé secrète Base32 ou d’un URI otpauth. Les codes sont calculés sur votre appareil.',
    keywords: ['authentificateur 2FA', 'générateur TOTP', 'code à usage unique', 'double authentification', 'otpauth'],
  },
  secret: {
    label: 'Collez votre clé 2FA ici',
    placeholder: 'Clé ou URI otpauth',
    clear: 'Effacer la clé',
    show: 'Afficher la clé',
    hide: 'Masquer la clé',
    help: 'Collez une clé Base32 ou un URI otpauth complet. Les espaces, les tirets et les « = » finaux sont acceptés.',
    uriHelp: 'Le compte, l’algorithme, le nombre de chiffres et l’intervalle sont lus dans l’URI.',
  },
  paste: {
    label: 'Coller depuis le presse-papiers',
    failed: 'Impossible de lire le presse-papiers. Faites un appui long sur le champ pour coller.',
    empty: 'Le presse-papiers ne contient aucun texte',
  },
  privacy:
    'Collez une clé secrète pour obtenir un code aussitôt. La clé reste dans la mémoire de cette page et n’est ni transmise ni enregistrée. Recharger ou quitter la page l’efface.',
  settings: {
    heading: 'Réglages manuels',
    algorithm: 'Algorithme',
    digits: 'Longueur du code',
    digitsChoice: '{digits} chiffres',
    period: 'Intervalle de renouvellement',
    periodChoice: '{seconds} secondes',
  },
  code: {
    heading: 'Code à usage unique',
    awaited: 'Saisissez une clé secrète pour afficher aussitôt le code',
    copy: 'Copier le code à usage unique',
    copied: 'Copié',
    refresh: 'Nouveau code dans {seconds} s',
    digits: '{digits} chiffres',
  },
  errors: {
    SECRET_TOO_SHORT: 'La clé secrète est trop courte. Vérifiez qu’elle a été copiée en entier.',
    INVALID_BASE32: 'La clé secrète n’est pas en Base32 valide. Seuls A–Z et 2–7 sont admis.',
    INVALID_URI: 'L’URI otpauth n’est pas valide',
    TOTP_ONLY: 'Cet outil ne prend en charge que le TOTP, basé sur le temps, et non le HOTP',
    UNSUPPORTED_ALGORITHM: 'L’URI utilise un algorithme non pris en charge',
    UNSUPPORTED_DIGITS: 'L’URI doit demander un code à 6 ou 8 chiffres',
    INVALID_PERIOD: 'L’intervalle de l’URI doit être compris entre 15 et 120 secondes',
    WEB_CRYPTO_UNAVAILABLE: 'Ce navigateur ne peut pas calculer les codes de façon sécurisée',
  },
  unreadable: 'Impossible de lire la clé secrète. Vérifiez votre saisie.',
} satisfies Texts;
