/*
 * Provides the French wording for creating a reception QR, replying to it and opening the reply
 * once, along with the warnings and errors around those steps. It's pure data: the default export
 * is one object literal, built once when the module is first loaded and shared by each importer.
 * Its structure comes from the type of the English object, imported for checking only, so a
 * structural change there shows up here as a compile error. A change to the meaning of an English
 * sentence gives no such signal, and the French has to be brought into line by hand.
 */
import type {Texts} from './en.ts';

/**
 * Units are translated along with the words while the numbers stay the same: "900 bytes" becomes
 * "900 octets" and "25 MB" becomes "25 Mo". With n of 120 and max of 900, `message.counter` reads
 * "120 / 900 octets". The figure in `errors.INVALID_MESSAGE_LENGTH` is written out, whereas the
 * counter takes its maximum from `{max}`, so a new limit means editing the error text as well.
 * Strings holding a straight apostrophe use double quotes, while those with a typographic one can
 * stay in single quotes; swapping one apostrophe for the other inside single quotes would end the
 * string early.
 */
export default {
  head: {
    title: 'Vok QR',
    description: 'Envoyez un message QR hors ligne à un seul appareil. Il ne s’ouvre qu’une seule fois.',
    keywords: ['vok', 'message hors ligne', 'QR code à usage unique', 'QR code de réception'],
  },
  name: 'Vok QR',
  restoring: 'Reprise de l’échange en cours…',
  choose: {
    heading: 'Comment voulez-vous l’envoyer ?',
    headingQrOnly: 'Envoyer ou recevoir un message Vok QR',
    link: {
      title: 'Envoyer un lien',
      hint: 'Internet requis. Le destinataire le lit une seule fois dans un navigateur, sans l’application.',
    },
    send: {
      title: 'Envoyer à un appareil précis',
      hint: 'Hors ligne. Scannez le QR de réception Vok du destinataire pour chiffrer votre réponse.',
    },
    receive: {
      title: 'Recevoir sur cet appareil',
      hint: 'Créez un QR de réception Vok, puis revenez ici pour ouvrir la réponse.',
    },
  },
  keyStore: {
    android: 'Receiving keys are protected by Android Keystore',
    secureEnclave: 'Receiving keys are protected by Secure Enclave hardware',
    keychain: "Receiving keys are protected by this device's Keychain",
    starting: 'Initialisation du stockage sécurisé…',
    failed:
      'Le stockage sécurisé n’a pas pu démarrer : la réception est désactivée pour le moment. Relancez l’application pour réessayer.',
  },
  journey: {
    receive: 'Recevoir un message secret',
    send: 'Envoyer un message secret',
    step: '{label} · Étape {n} sur 3',
    createLink: 'Créer un lien à usage unique',
  },
  reset: {
    button: 'Recommencer',
    warning: 'Recommencer détruit la clé actuelle. Tout QR de réception déjà envoyé cessera de fonctionner.',
    discard: 'Détruire la clé et recommencer',
    keep: 'Poursuivre cet échange',
    failed: 'La clé unique actuelle ne peut pas être abandonnée de manière sécurisée. Réessayez.',
  },
  steps: {
    create: 'Créer un QR code de réception',
    share: 'Donner le QR code de réception à l’expéditeur',
    open: 'Ouvrir le message secret renvoyé',
    inbox: 'Importer le QR code de réception du destinataire',
    message: 'Rédiger le message secret',
    result: 'Renvoyer le QR code du message',
  },
  create: {
    heading: 'Créer une boîte de réception sur cet appareil',
    hint: 'Le QR de réception est valable 24 heures. Sa clé privée à usage unique ne quitte jamais cet appareil et est détruite après l’ouverture.',
    button: 'Créer le QR de réception',
    busy: 'Création…',
  },
  share: {
    nextTitle: 'Quand le QR du message vous revient',
    nextHint: 'Ouvrez-le ici, sans créer un autre QR de réception',
    nextButton: 'Importer le message',
    image: 'QR code de réception à usage unique',
    hint: 'Envoyez ce QR de réception à l’autre personne. Son message expirera en même temps que lui : les 24 heures ne repartent pas de zéro. Revenez ici quand elle vous aura renvoyé le QR du message.',
  },
  open: {
    heading: 'Importer le QR du message reçu',
    hint: 'Après vérification, la clé est aussitôt détruite et le message s’affiche pendant 30 secondes.',
    importLabel: 'Choisissez une image ou scannez avec la caméra',
    imported: 'QR du message importé',
    importedHint: 'Il n’est pas encore ouvert. La clé ne sera détruite que si vous touchez le bouton ci-dessous.',
    announcement: 'Secret QR imported. The secret is ready to open.',
    button: 'Lire une fois et détruire la clé',
    busy: 'Ouverture…',
    importOther: 'Importer un autre QR de message',
  },
  opened: {
    heading: 'Message ouvert. Il reste visible pendant 30 secondes.',
    timer: 'Caché dans {n}s',
  },
  finished: {
    heading: 'Ce message n’existe plus',
    hint: 'Le message est masqué et sa clé à usage unique a été détruite : il ne peut plus être ouvert. Créez un nouveau QR de réception pour recevoir un autre message.',
    button: 'Recevoir un autre message',
  },
  notices: {
    notInForeground: "L'application n'est pas en premier plan. Le message n'a pas été ouvert.",
    captureActive:
      "Une capture d'écran, un miroir ou AirPlay est actif. Arrêtez-le avant d'ouvrir ; la clé est toujours présente.",
    changedWhileOpening:
      "L'état de l'application a changé pendant l'ouverture. La clé unique a été effacée et le message ne sera pas affiché.",
    background: "L'application est passée en arrière-plan. Le message est définitivement caché.",
    captureStarted: "Une capture d'écran, un miroir ou AirPlay a été détecté. Le message est définitivement caché.",
    screenshot:
      "iOS a détecté une capture d'écran. Le message est maintenant caché, mais la notification arrive après la capture.",
    timeIsUp: 'Le temps d’affichage est écoulé. Le message est définitivement caché.',
  },
  inbox: {
    heading: 'Il vous faut le QR de réception du destinataire',
    hint: 'Un QR de réception que vous avez créé n’est jamais réutilisé ici. Importez celui du destinataire.',
    importLabel: 'Choisissez l’image reçue ou scannez directement son écran',
  },
  message: {
    imported: 'QR de réception du destinataire importé',
    importedHint: 'Seule son adresse de chiffrement est chargée. Le destinataire n’a encore rien lu.',
    label: 'Message secret',
    placeholder: 'Écrivez ce qui ne doit être lu qu’une fois…',
    counter: '{n} / {max} octets',
    tooLong: ' · Shorten your message to continue',
    button: 'Créer le QR du message',
    busy: 'Chiffrement…',
    importOther: 'Importer un autre QR de réception',
  },
  result: {
    image: 'Message Vok QR chiffré',
    hint: 'Renvoyez ce QR au destinataire. Seul l’appareil qui a créé le QR de réception peut l’ouvrir.',
  },
  shareQr: 'Partager le QR code',
  import: {
    photo: 'Choisir dans les photos',
    reading: 'Lecture…',
    photoHint: 'Utiliser l’image enregistrée d’un QR code',
    scan: 'Scanner le QR code',
    scanHint: 'Ouvrir le scanner avec la caméra',
  },
  scanner: {
    name: 'Scanner de QR code',
    preview: 'Aperçu de la caméra',
    guidance: 'Placez tout le QR code dans le cadre',
    close: 'Fermer le scanner',
  },
  details: {
    summary: 'Plateformes et sécurité',
    beforeLink:
      'Le site web et les applications iOS et Android fonctionnent ensemble : le destinataire crée un QR de réception, l’expéditeur renvoie le QR du message, et le destinataire l’ouvre. ',
    link: 'Ouvrir Vok QR sur le site web',
    afterLink:
      '. Le chargement de la page nécessite une connexion, mais le chiffrement et le déchiffrement restent sur l’appareil.',
    screenshots:
      'iOS masque le contenu quand le système signale une capture ou un enregistrement d’écran. Android bloque les captures et les écrans non sécurisés grâce à une fenêtre protégée. Le site web ne peut pas bloquer les captures, et aucune plateforme n’empêche un autre appareil de photographier l’écran.',
  },
  errors: {
    INVALID_INBOX: "Ce n'est pas un code de boîte de réception unique valide",
    INBOX_EXPIRED: 'Cette boîte de réception à usage unique a expiré',
    INVALID_MESSAGE_LENGTH: 'Saisissez un message de taille maximale de 900 octets',
    WRONG_INBOX:
      'Ce message a été envoyé à une autre boîte de réception. Importez le message destiné à votre boîte de réception actuelle.',
    INVALID_CAPSULE: 'Ce message Vok QR n’est pas valide',
    CAPSULE_EXPIRED: 'Ce message a expiré',
    KEY_DESTROYED: 'La clé unique est perdue, ce message ne peut donc plus être ouvert',
    DECRYPTION_FAILED: 'La capsule a échoué à la vérification et pourrait avoir été modifiée',
    NATIVE_FAILURE: 'Le module de sécurité est temporairement indisponible',
    INVALID_IMAGE: "L'image QR ne peut pas être enregistrée. Créez-la à nouveau et réessayez.",
    QR_NOT_FOUND: "Aucun code QR n'a été trouvé dans cette image",
    IMAGE_TOO_LARGE: 'Choisissez une image de QR code de moins de 25 Mo et de moins de 40 millions de pixels',
    CAMERA_NOT_AVAILABLE:
      "La caméra ne peut pas s'ouvrir. Autorisez l'accès à la caméra, ou choisissez une image QR au lieu.",
  },
  generalError: "Une erreur s'est produite. Vérifiez le code QR et réessayez.",
} satisfies Texts;
