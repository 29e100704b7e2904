/*
 * Holds the French vocabulary that ties everyday wording to the site's tools, as plain data with
 * no logic of its own. One string gathers general words that point to no particular tool, such as
 * "comment" or "gratuit"; a second level maps tool ids to the words describing that tool's job.
 * Each value is a single string of words separated by spaces, so a new word needs a space on both
 * sides or it fuses with its neighbour. The import brings in a type alone and is erased on
 * compilation, so loading this module does not pull in the English words through it.
 */
import type {Texts} from './en.ts';

/**
 * The two groups overlap: "mettre" and "téléphone" are fillers, yet "mettre" also sits under
 * json-formatter and "téléphone" under qr-code, so being a filler does not bar a word from a tool.
 * Tools share words too: "déchiffrer" appears under base64, url-encode, qr-reader, jwt-decode and
 * morse-code, so one word need not settle on one tool. Nothing here derives one form from another,
 * which is why "léger" and "légère" both stand in image-compress. Elisions use the curly
 * apostrophe, as in "s’efface"; a straight one would end the single-quoted literal unless escaped.
 * Ids with a hyphen or leading digit, like 2fa-authenticator, must stay quoted.
 */
export default {
  fillers:
    'comment faire pour je mon ma mes un une le la les l’ d’ l d de des du à au aux en et ou sur dans avec sans par est ce cette créer mettre veux peut on gratuit ligne appli outil nouveau nouvelle deux plusieurs plus facile rapide rapidement simple tout tous toute toutes site logiciel programme générateur éditeur aide besoin dois doit faut quel quelle quels où quand pourquoi qui ne pas trop très bien bon moins encore aussi même autre chose choses internet email e-mail instagram whatsapp entre vers d’un d’une qu’ que il elle nous vous son sa ses leur toi moi après avant cet ces c’est s’ n’ j’ m’ l’application grâce veut voudrais souhaite avoir être suis sont a ont donne trouver chercher utiliser télécharger téléphone depuis puis comme quoi aucun jamais maintenant aujourd’hui petit peu bonne meilleur meilleure ouvrir voir donner travail école bureau ami amis quelqu’un gens dedans seul seule seulement mène',
  tools: {
    'json-formatter':
      'mettre visualiser lire afficher indenter vérifier parser fichier code beautifier ouvrir éditeur joli erreur corriger réparer valider arbre structure api excel tableau nettoyer formater',
    'password-gen':
      'mdp sécurisé fort compte code pin créer solide sûr compliqué difficile deviner aléatoire hasard idée wifi générer unique chiffres lettres phrase secrète changer',
    '2fa-authenticator':
      'double étapes vérification connexion sécurité validation chiffres a2f facteur facteurs authentification 2fa sms google compte code 6 appli deuxième deux',
    'vok-qr':
      'secrète privé chiffré crypté texte autodestruction éphémère disparaît secret message lettre amour cacher coder codé discret confidentiel envoyer lire une fois',
    'burn-after-reading':
      'envoyer mot passe mdp sécurisé confidentiel privé crypté autodestruction disparaît message note secrète s’autodétruit s’efface temporaire expire éphémère carte bancaire identifiants codes partager lire une fois détruit seule lecture lien efface',
    'uuid-gen': 'guid identifiant unique aléatoire numéro série nombre hasard base données clé',
    base64: 'convertir image décrypter déchiffrer coder décoder texte chaîne photo fichier traduire',
    'color-convert': 'code palette css nuancier pipette couleurs hexadécimal trouver nom quelle teinte html web',
    'word-counter':
      'combien nombre lettres signes longueur texte dissertation lignes compteur mots caractères espaces rédaction mémoire lettre motivation cv tweet discours minutes pages taille long',
    timestamp: 'heure epoch temps fuseau date heures secondes depuis 1970 convertir jour maintenant',
    'url-encode': 'lien adresse web pourcent espace accents décoder déchiffrer cassé caractères hyperlien %20',
    'html-escape': 'accents balises encoder décoder caractères spéciaux entités symboles guillemets chevrons &amp;',
    'text-diff':
      'entre documents fichiers versions modifications changements différences trouver comparer comparaison contrats listes changé plagiat code erreurs excel word mêmes identiques pareils',
    'case-convert':
      'majuscules minuscules capitales lettres mettre titre majuscule minuscule première lettre transformer phrase changer verrouillage noms',
    'cron-gen':
      'crontab tâche planifier programmer automatique horaire linux tâches planifiées planification répéter chaque semaine mois heure minute script serveur rappel',
    'qr-code':
      'faire wifi lien code-barres carte visite générer partager mot passe site menu restaurant affiche contact numéro téléphone événement code barre imprimer fabriquer autocollant instagram',
    'qr-reader':
      'flasher déchiffrer code-barres photo capture scanner lire barre appareil galerie image ouvrir contenu téléphone vérifier enregistré lecture',
    'optical-transfer':
      'envoyer partager photos vidéos documents portable ordinateur pc mac tablette internet wifi câble transférer transfert passer téléphone autre fichier hors connexion bluetooth usb avion android iphone musique recevoir gros copier déplacer données deux airdrop récupérer sortir',
    'pdf-merge':
      'regrouper joindre coller combiner rassembler documents pages ajouter assembler mettre ensemble fusion réunir relier unir plusieurs scans dossier contrat attacher ordre réorganiser',
    'pdf-split':
      'supprimer enlever retirer document une seule division séparer couper découper extraire page pages première dernière garder isoler sortir diviser partie morceaux moitié détacher raccourcir',
    'image-privacy':
      'flouter visage cacher pixeliser censurer noircir plaque côte coller fusionner logo montage conversation flou anonymiser masquer nom adresse numéro gps localisation position géolocalisation métadonnées exif lieu données copyright signature avant après mosaïque deux image enfant fond texte écrire sur gribouiller barrer emoji flèche entourer date capture longue supprimer assembler',
    'id-card-a4':
      'permis de conduire passeport vitale cni scanner bancaire identité photocopie copie recto verso carte imprimer titre séjour grise santé étudiant crédit assurance location dossier propriétaire même feuille page',
    'image-to-pdf':
      'photos scanner document transformer jpeg mettre capture convertir numériser facture reçu ticket devoirs notes contrat lettre album image photographier papier justificatif plusieurs seul pages enregistrer',
    'image-compress':
      'réduire poids plus petite alléger trop lourde grande mail jpg diminuer qualité fichier compresser taille photo image photos envoyer envoi ko mo octets limite lourd pèse gros maximum pièce jointe site formulaire espace stockage optimiser baisser léger légère',
    'image-resize':
      'photo agrandir réduire dimensions pixels résolution rétrécir plus grande petite redimensionner taille changer modifier largeur hauteur px fond écran miniature étirer hd 4k identité profil bannière icône imprimer moitié mettre échelle format',
    'image-crop':
      'découper profil bords rond identité rogner recadrer couper carré cercle partie morceau visage portrait paysage enlever supprimer autour bordure sélectionner zone cadrer',
    'markdown-preview':
      'fichier md ouvrir lire afficher readme éditeur visualiser voir texte document github écrire notes convertir',
    'hash-gen':
      'somme contrôle checksum chiffrer vérifier intégrité md5 empreinte mot passe fichier comparer télécharger même crypter sha1',
    'base-convert':
      'bits calcul binaire décimal hexadécimal système numération 0 1 zéros uns ordinateur convertir nombre',
    'unit-converter':
      'convertir conversion calculer calcul calculatrice calculette calculateur combien mesure taille simulateur prix coût coûte valeur égal équivaut tableau formule résultat maths unités estimer pour estimation faire est',
    'cn-convert':
      'taïwan hong kong traduire chinois simplifié traditionnel caractères langue texte traduction écriture',
    'rmb-convert': 'argent chèque chinois montant lettres yuan écrire facture chiffres prix',
    pinyin: 'prononciation lire chinois prononcer caractères apprendre prénom nom dire son traduire',
    relatives:
      'oncle tante cousin grand-père comment appeler chinois famille grand-mère beau-frère sœur frère mère père cousine neveu fils fille mari femme dire',
    'jwt-decode': 'token lire déchiffrer connexion décoder jeton expiré vérifier ouvrir web',
    'sql-format': 'base données lisible indenter mettre code requête embellir joli mysql nettoyer aligner ranger',
    'image-format':
      'photo jpg changer transformer extension fichier enregistrer conversion heic heif iphone convertir image images png webp en gif bmp type photos transparent le format',
    'regex-test': 'motif chercher remplacer vérifier expression régulière tester email téléphone valider texte',
    'json-to-ts': 'générer définition schéma ts types typescript interface code api classe',
    'text-clean':
      'enlever vides ordre alphabétique liste retours la supprimer doublons lignes espaces trier tri noms emails mots copier coller nettoyer texte inverser a-z excel colonne double',
    'unicode-convert': 'emoji caractère accents décoder symbole spécial lettres code emojis bizarre ascii',
    'utf8-encode': 'accents caractères bizarres binaire décoder encodage accent texte illisible réparer utf8',
    'hex-encode': 'ascii chaîne octets décoder texte hexadécimal convertir lettres traduire',
    'escape-encode': 'pourcent chaîne encoder javascript caractères décoder',
    'js-formatter':
      'mettre lisible compresser beautifier site javascript html indenter code minifier embellir source page nettoyer réduire formater une ligne',
    'css-formatter': 'feuille de style mettre lisible compresser embellir minifier réduire nettoyer joli site formater',
    'json-escape': 'compresser une ligne guillemets compacter minifier réduire espaces retirer supprimer',
    'morse-code':
      'traducteur alphabet signal traduire déchiffrer sos apprendre lumière son point points tirets traits secret message radio écrire bonjour',
    'xml-json': 'fichier transformer convertir ouvrir lire données flux rss',
  },
} satisfies Texts;
