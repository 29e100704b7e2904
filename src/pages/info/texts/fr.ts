/*
 * Gives the information pages their French text as plain data, with no functions and no lookups.
 * Three entries share the InfoText shape: a title and a description that can serve the page head,
 * then an intro and sections for the body. The other two strings are short labels beside them. The
 * type import ties the object to en.ts during type checking and leaves no dependency at run time.
 * Since sections have no ids, only their position links a French section to its English
 * counterpart; the third one under privacy, for example, is about shared images in both files.
 */
import type {Texts} from './en.ts';

/**
 * The typographic apostrophe in words such as l’application matters to the syntax too: these
 * strings are in single quotes, and a straight apostrophe would close them unless escaped. The
 * reader is addressed as vous, and recurring terms are lien à usage unique, code de retrait, and
 * chiffrer with déchiffrer. In the second Vok QR point the order of steps is part of the
 * statement: the message is authenticated, its private key is deleted, and only then is the
 * message shown, so a rewording must not swap them. French sets a space before a semicolon, as in
 * the body on deleting data.
 */
export default {
  back: 'Retour aux réglages',
  breadcrumbs: 'Fil d’Ariane',
  about: {
    title: 'À propos de Quorvane',
    description:
      'Découvrez Quorvane, ses principes de confidentialité et la façon dont l’application est tenue à jour.',
    intro: 'Quorvane est une boîte à outils qui fonctionne sur votre appareil, sans compte.',
    sections: [
      {
        heading: 'Ce que propose l’application',
        body: 'Des outils pour le texte, le développement, les images, les PDF, les calculs et les QR codes. Une fois l’application installée, ses fonctions essentielles sont disponibles sans connexion.',
      },
      {
        heading: 'Nos principes',
        body: [
          'Avec les outils hors ligne, vos saisies et vos résultats restent sur votre appareil.',
          'Lorsque vous créez un lien à usage unique, le message est chiffré sur votre appareil avant d’être envoyé au service.',
          'Ni publicité, ni mesure d’audience, ni service d’IA.',
          'Ni compte, ni abonnement.',
        ],
      },
      {
        heading: 'Maintenance',
        body: 'L’application est mise à jour pour rester sûre, compatible et exacte dans ses résultats. Les mises à jour sont proposées dans votre boutique d’applications ou sous forme de fichier d’installation.',
      },
    ],
  },
  privacy: {
    title: 'Confidentialité',
    description: 'Découvrez comment Quorvane traite les données sur votre appareil.',
    intro:
      'Ces informations concernent l’application Quorvane. La section sur les liens à usage unique ne s’applique qu’aux versions dotées de cette fonction.',
    sections: [
      {
        heading: 'Traitement local',
        body: [
          'Les outils hors ligne traitent vos saisies, vos fichiers et vos résultats sur votre appareil.',
          'L’application n’utilise ni compte, ni publicité, ni statistiques d’utilisation, et n’envoie aucune requête à des services d’IA.',
        ],
      },
      {
        heading: 'Liens à usage unique',
        body: [
          'L’application chiffre le message sur votre appareil, puis envoie à notre service web le message chiffré et un identifiant de recherche dérivé du code de retrait.',
          'Le service conserve ces deux éléments 5 minutes au maximum et les supprime dès que le message est récupéré. Il utilise les adresses IP pour limiter la fréquence de création des liens.',
          'Le navigateur du destinataire déchiffre le message sur son appareil. Toute personne qui possède le lien ou le code de retrait peut ouvrir le message.',
        ],
      },
      {
        heading: 'Images partagées avec Quorvane',
        body: 'Lorsque vous partagez des images depuis votre photothèque ou votre gestionnaire de fichiers, l’outil les lit sur votre appareil pour en faire, par exemple, une photo compressée ou un PDF. Vous pouvez ensuite enregistrer le résultat ou l’envoyer à une autre application par le menu de partage du système.',
      },
      {
        heading: 'Vok QR',
        body: [
          'Dans la version web, les clés restent dans le magasin de clés local du navigateur. Sur iOS, la clé à usage unique est protégée par la Secure Enclave ou, à défaut, par un élément du trousseau propre à l’appareil. Sur Android, les clés à usage unique sont protégées par Android Keystore.',
          'Les messages sont chiffrés et déchiffrés sur l’appareil. Une fois le message authentifié, la clé privée correspondante est supprimée avant qu’il ne s’affiche.',
          'Les versions web, iOS et Android utilisent le même protocole QR et sont compatibles entre elles. Les images QR que vous enregistrez ou partagez sont transmises à la fonction du système que vous choisissez.',
        ],
      },
      {
        heading: 'Suppression des données',
        body: 'Désinstaller l’application supprime ses données locales et ses clés dans Android Keystore ; effacer les données du site supprime les clés stockées dans le navigateur. Sur iOS, une nouvelle installation supprime au premier lancement les éléments Vok restés dans le trousseau. iOS ne signale une capture d’écran qu’après coup, tandis qu’Android bloque les captures du système et l’affichage sur les écrans non sécurisés. Aucune plateforme ne peut empêcher un autre appareil de photographier l’écran.',
      },
    ],
  },
  terms: {
    title: 'Conditions d’utilisation',
    description: 'Limites d’utilisation et consignes de sécurité de Quorvane.',
    intro: 'Veuillez lire ces conditions avant d’utiliser Quorvane. Dernière mise à jour le 16 juillet 2026.',
    sections: [
      {
        heading: 'Vérification des résultats',
        body: 'Vérifiez vous-même tout ce qui touche aux décisions importantes, au code de production, aux paramètres de sécurité, aux documents officiels et aux calculs financiers.',
      },
      {
        heading: 'Utilisation licite',
        body: [
          'Respectez la loi. Vous êtes responsable de ce que vous saisissez et des résultats obtenus.',
          'N’utilisez pas l’application pour traiter ou diffuser des contenus que vous n’avez pas le droit d’utiliser.',
        ],
      },
      {
        heading: 'Données sensibles',
        body: 'Vok QR rend plus difficile la relecture d’un message. Ce n’est pas un système administré de partage de secrets, et il ne peut empêcher ni les captures ni les photos de l’écran.',
      },
      {
        heading: 'Données locales',
        body: 'Les clés locales et les messages non lus sont irrécupérables après la désinstallation de l’application, l’effacement de ses données ou la perte de l’appareil.',
      },
    ],
  },
} satisfies Texts;
