/*
 * Holds the French wording for sending and receiving a file through QR codes shown on one screen
 * and read by another device's camera. The object is plain data, grouped by the moment it serves:
 * page head and choice of role first, then playback and scanning, then completion and errors.
 * Words in braces, such as {limit} or {fps}, are slots for values known only at run time, so they
 * keep their English names inside the French sentences. The type-only import is gone at run time;
 * it lets the compiler check the object against the shape shared by the languages.
 */
import type {Texts} from './en.ts';

/**
 * Some strings quote others and must change with them: « Reprendre » in paused.detail and
 * paused.status is playing.resume, and « Recevoir un fichier » in choice.introduction and
 * errors.decoder is roles.receive.title. The keys of sendStatus and scanDetail are the three
 * values of ForegroundInterruption, so a state renamed there must be renamed here. The percent
 * sign belongs to the text, so {percent} takes a bare number: 12 of 48 blocks with percent 25
 * gives "12 / 48 blocs de données · 25%". Strings with a straight apostrophe stand in double
 * quotes; the curved one needs no such care.
 */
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
  roles: {
    send: {
      title: 'Envoyer un fichier',
      line: 'Affichez le fichier sous forme d’une suite de codes QR.',
    },
    receive: {
      title: 'Recevoir un fichier',
      line: 'Ouvrez la caméra et continuez à scanner l’écran de l’appareil émetteur.',
    },
  },
  offlineNotice:
    'Les codes QR affichés à l’écran et la caméra suffisent au transfert. Aucun réseau ni serveur n’est nécessaire.',
  surface: 'The app',
  choice: {
    heading: 'Sélectionner un fichier à envoyer',
    introduction:
      "Meilleur pour les petits fichiers. Ouvrez « Recevoir un fichier » sur l'autre appareil et pointez sa caméra aux codes QR sur cet écran.",
    choose: 'Choisir un fichier',
    preparing: 'Préparation des trames QR…',
    preparingStatus: 'Preparing QR frames…',
    limit: "Supporte un fichier jusqu'à {limit}",
    sample: 'Envoyer un fichier d’exemple',
    back: "Retour à l'envoi ou à la réception",
  },
  playing: {
    heading: 'Continuez à scanner avec l’appareil destinataire',
    changeFile: 'Changer de fichier',
    code: 'Code QR dynamique pour le transfert de fichiers',
    loop: 'Boucle de lecture {loop}',
    frames: '{frame} / {length} images',
    firstFrame: 'Préparation de la première image',
    progress: 'Progression de la boucle en cours',
    pause: 'Mettre en pause',
    resume: 'Reprendre',
    end: 'Arrêter le transfert',
    notice:
      'Le transfert utilise uniquement l’écran et la caméra. Une fois la réception terminée, arrêtez manuellement la lecture des codes QR sur l’appareil émetteur.',
  },
  sendStatus: {
    active: 'Transfert QR hors ligne · {fps} i/s',
    'background-paused':
      "{surface} déplacé vers l'arrière-plan, donc le transfert QR s'est arrêté. Il reprend automatiquement au premier plan.",
    resumed: '{surface} est de nouveau en premier plan. Le transfert QR a repris automatiquement.',
  },
  paused: {
    title: 'Transfert en pause',
    detail: 'Sélectionnez « Reprendre » ci-dessous pour transférer le QR',
    status: "Le transfert est en pause et aucun cadre n'est envoyé. Sélectionnez « Reprendre » pour continuer.",
  },
  stopped: {
    title: 'Transfert interrompu inattendu',
    detail: "Vérifiez l'erreur ci-dessous, puis choisissez à nouveau le fichier",
    status: "Le transfert s'est arrêté de manière inattendue. Suivez les instructions d'erreur ci-dessous.",
  },
  scanning: {
    heading: "Maintenez la caméra orientée vers l'écran d'envoi",
    introduction:
      "Les deux appareils doivent rester au premier plan et déverrouillés. Les images dupliquées n'affectent pas la progression.",
    waiting: 'Attente des informations du fichier',
    startAnywhere: "Démarrez n'importe où dans la boucle",
    receiving: 'Reception',
    blocks: '{received} / {total} blocs de données · {percent}%',
    progress: 'Progression de la réception du fichier',
    notSeen: 'Non détecté — insérez les quatre coins dans la zone, attendez le focus et évitez les reflets',
    remainingUnknown: "Le nombre exact de blocs restants s'affiche après que le fichier a été reconnu",
    remaining: '{count} blocs de données restants · conservez le QR complet dans le cadre',
    verifying: "Tous les blocs de données décodés · vérification de l'intégrité",
    camera: 'Vue caméra pour scan du QR du fichier',
    cancel: 'Annuler la réception',
  },
  guidance: {
    searching: 'Placez les quatre coins du code QR dans le cadre',
    'too-far': 'Le QR est trop petit — approchez-vous et occupez la majorité du cadre',
    'too-close': 'Le code QR dépasse le cadre — reculez',
    focus: 'Hors focus ou reflet — maintenez la stabilité',
    aligned: 'Le QR est entièrement dans le cadre — restez immobile',
  },
  rates: {
    label: 'Vitesse de réception',
    valid: 'valide {value} fps',
    speed: 'Vitesse {value} KB/s',
    camera: 'Appareil photo {value} FPS',
  },
  scanDetail: {
    active: 'Réception optique hors ligne · pas de connexion serveur',
    'background-paused':
      "{surface} déplacé vers l'arrière-plan, donc la numérisation s'est arrêtée. Il reprend automatiquement dans le premier plan.",
    resumed: '{surface} est de nouveau en premier plan. Le scan a repris automatiquement.',
  },
  complete: {
    heading: 'Vérification du fichier terminée',
    save: 'Enregistrer le fichier',
    share: 'Partager le fichier',
    another: 'Recevoir un autre fichier',
  },
  errors: {
    size: 'Choisissez un fichier non vide et de taille inférieure à {limit}.',
    unreadable: "Le fichier n'a pas pu être lu. Essayez un autre fichier.",
    frames: 'Les cadres QR ne peuvent pas être générés. Choisissez à nouveau le fichier.',
    camera:
      "La caméra n'a pas pu s'ouvrir. Veuillez autoriser cette application à utiliser la caméra dans les paramètres du système.",
    decoder: "Le décodeur QR à vitesse élevée n'a pas pu se charger. Rouvrez « Recevoir un fichier ».",
    integrity:
      "Le fichier n'a pas encore passé la vérification. Continuez à scanner afin que le bon cadre puisse le réparer.",
  },
} satisfies Texts;
