/*
 * Supplies the French wording of a tool catalogue as one plain object: labels for the categories,
 * then a name, a one-sentence or two-sentence description and sometimes search-style keywords for
 * each tool. Nothing runs here beyond building that object, so control ends at the default export
 * and the code that imports it picks texts by category key or tool key. The import from en.ts
 * brings in a type alone and is erased on compilation, so loading the French texts does not pull
 * in the module they are checked against. That type ties the two together: a change to Texts can
 * make this object fail to compile.
 */
import type {Texts} from './en.ts';

export default {
  categories: {
    writing: 'Rédaction',
    code: 'Outils de développement',
    translate: 'Traduction',
    utility: 'Utilitaires',
  },
  tools: {
    'json-formatter': {
      name: 'Mise en forme JSON',
      description: 'Mettez en forme, minifiez et validez du JSON, ou convertissez-le en CSV ou en YAML.',
    },
    'password-gen': {
      name: 'Générateur de mots de passe',
      description:
        'Générez des mots de passe aléatoires et robustes, avec la longueur et les caractères de votre choix.',
    },
    '2fa-authenticator': {
      name: 'Authentificateur à deux facteurs',
      description: 'Générez des codes TOTP sur l’appareil à partir d’une clé Base32 ou d’un URI otpauth.',
      keywords: ['2fa', 'TOTP', "application d'authentification", 'mot de passe à usage unique', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: 'Envoyez un message QR hors ligne à un seul appareil. Il ne s’ouvre qu’une seule fois.',
      keywords: ['vok', 'message hors ligne', 'QR code à usage unique', 'QR code de réception'],
    },
    'burn-after-reading': {
      name: 'Message à lecture unique',
      description: 'Partagez un texte par un lien chiffré, à ouvrir une seule fois dans les cinq minutes.',
      keywords: [
        'secret à usage unique',
        'message éphémère',
        'partage temporaire de texte',
        "note qui s'autodétruit",
        'détruire après lecture',
        'code court',
      ],
    },
    'uuid-gen': {
      name: 'Générateur d’UUID',
      description: 'Générez des UUID v4 en série, au format standard, sans tirets ou en majuscules.',
    },
    base64: {
      name: 'Encodeur Base64',
      description: 'Encodez et décodez du texte en Base64, caractères Unicode compris.',
    },
    'color-convert': {
      name: 'Convertisseur de couleurs',
      description: 'Convertissez des couleurs entre HEX, RGB et HSL avec un aperçu en direct.',
    },
    'word-counter': {
      name: 'Compteur de mots',
      description: 'Comptez les mots, caractères, phrases et paragraphes, et estimez le temps de lecture.',
    },
    timestamp: {
      name: 'Convertisseur d’horodatage',
      description: 'Convertissez un timestamp Unix en date et inversement, en secondes ou en millisecondes.',
    },
    'url-encode': {
      name: 'Encodeur d’URL',
      description: 'Encodez et décodez les caractères spéciaux d’une URL.',
    },
    'html-escape': {
      name: 'Échappement HTML',
      description: 'Convertissez les caractères spéciaux en entités HTML et inversement.',
    },
    'text-diff': {
      name: 'Comparaison de textes',
      description: 'Comparez deux textes et repérez les ajouts et les suppressions.',
    },
    'case-convert': {
      name: 'Conversion de casse',
      description: 'Convertissez du texte en camelCase, snake_case, kebab-case, PascalCase et d’autres casses.',
    },
    'cron-gen': {
      name: 'Générateur d’expressions cron',
      description: 'Créez des expressions cron à l’aide de modèles et d’explications claires.',
    },
    'qr-code': {
      name: 'Générateur de QR codes',
      description: 'Créez un QR code à partir d’un texte ou d’une URL et enregistrez-le en PNG.',
    },
    'qr-reader': {
      name: 'Lecteur de QR codes',
      description: 'Choisissez l’image d’un QR code et décodez son texte ou son lien sur l’appareil.',
      keywords: ['lire un QR code', 'décodeur QR', 'scanner un QR code', 'décoder une image QR'],
    },
    'optical-transfer': {
      name: 'Transfert optique de fichiers',
      description: 'Transférez des fichiers hors ligne entre deux appareils grâce à une suite de QR codes.',
      keywords: [
        'transfert de fichiers hors ligne',
        'QR code animé',
        'transfert entre téléphones',
        'transfert de fichiers web',
        'transfert sans réseau',
      ],
    },
    'pdf-merge': {
      name: 'Fusionner des PDF',
      description: 'Ordonnez plusieurs PDF et réunissez-les en un seul fichier, sur l’appareil.',
      keywords: ['fusionner PDF', 'assembler des PDF', 'fusion de PDF'],
    },
    'pdf-split': {
      name: 'Diviser un PDF',
      description: 'Séparez toutes les pages ou extrayez des plages de pages, puis enregistrez-les dans un ZIP.',
      keywords: ['diviser PDF', 'découper un PDF', 'extraire des pages PDF'],
    },
    'image-privacy': {
      name: 'Masquage et collage de photos',
      description:
        'Masquez les informations privées, ajoutez un texte en filigrane ou assemblez des captures d’écran en une seule image.',
      keywords: ['caviarder', 'confidentialité', 'masquer', 'watermark', 'assembler', 'collage', "capture d'écran"],
    },
    'id-card-a4': {
      name: 'Pièce d’identité sur A4',
      description:
        'Alignez le recto et le verso d’une carte, précisez l’usage en filigrane et imprimez en taille réelle sur une page A4.',
      keywords: ["carte d'identité", "pièce d'identité", 'A4', 'recto verso', 'photocopie', 'PDF', 'watermark'],
    },
    'image-to-pdf': {
      name: 'Image en PDF',
      description: 'Réunissez des images JPG, PNG ou WebP en un seul PDF, dans l’ordre de votre choix.',
      keywords: ['convertir une image en PDF', 'JPG en PDF', 'PNG en PDF'],
    },
    'image-compress': {
      name: 'Compression d’images',
      description: 'Ramenez une photo à la taille de fichier voulue ou réglez vous-même sa qualité.',
      keywords: ['compresser une photo', 'taille cible', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: 'Redimensionner une image',
      description: 'Modifiez la largeur et la hauteur d’une image en choisissant ses proportions et son format.',
      keywords: ['redimensionner une image', "changer la taille d'une image", "redimensionnement d'image"],
    },
    'image-crop': {
      name: 'Recadrer une image',
      description: 'Recadrez une image d’un geste, dans les proportions et les formats courants.',
      keywords: ['rogner une image', "recadrage d'image en ligne", 'recadrer une photo'],
    },
    'markdown-preview': {
      name: 'Aperçu Markdown',
      description: 'Écrivez en Markdown et visualisez le rendu HTML en temps réel.',
    },
    'hash-gen': {
      name: 'Générateur de hachage',
      description: 'Calculez les empreintes SHA-1, SHA-256, SHA-384 et SHA-512 d’un texte.',
    },
    'base-convert': {
      name: 'Conversion de bases numériques',
      description: 'Convertissez des nombres entre binaire, octal, décimal et hexadécimal.',
    },
    'unit-converter': {
      name: 'Convertisseur d’unités',
      description:
        'Convertissez des unités courantes ou techniques et calculez puissance, refroidissement et capacité d’un centre de données.',
      keywords: [
        "conversion d'unités",
        'convertisseur de mesures',
        'calculateur de kVA',
        'tonne de réfrigération',
        'calculateur de PUE',
      ],
    },
    'cn-convert': {
      name: 'Chinois simplifié et traditionnel',
      description: 'Convertissez les caractères chinois courants entre formes simplifiées et traditionnelles.',
      keywords: ['convertisseur de chinois', 'chinois simplifié', 'chinois traditionnel', '繁简转换'],
    },
    'rmb-convert': {
      name: 'Montants en renminbis en caractères chinois',
      description: 'Écrivez un montant en yuans en chiffres financiers chinois pour vos reçus et vos factures.',
      keywords: ['RMB en majuscules', 'yuans en toutes lettres', 'CNY', 'chiffres financiers', '人民币大写'],
    },
    pinyin: {
      name: 'Chinois en pinyin',
      description: 'Transcrivez des caractères chinois en pinyin, avec les tons en accents, en chiffres ou sans tons.',
      keywords: ['convertisseur pinyin', 'Hanzi', 'mandarin', 'romanisation', '汉字转拼音'],
    },
    relatives: {
      name: 'Termes de parenté en chinois',
      description: 'Composez un lien de parenté pour trouver le terme chinois qui désigne ce proche.',
      keywords: ['calculateur de liens de parenté', 'famille chinoise', 'appellations familiales', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'Décodeur JWT',
      description: 'Décodez un jeton JWT pour voir son en-tête, sa charge utile et s’il a expiré.',
    },
    'sql-format': {
      name: 'Mise en forme SQL',
      description: 'Mettez en forme vos requêtes SQL avec le dialecte et l’indentation de votre choix.',
    },
    'image-format': {
      name: 'Convertisseur de formats d’image',
      description: 'Convertissez en un instant vos images entre les formats PNG, JPEG et WebP.',
    },
    'regex-test': {
      name: 'Testeur d’expressions régulières',
      description: 'Testez vos regex et voyez les correspondances surlignées en temps réel.',
    },
    'json-to-ts': {
      name: 'JSON vers TypeScript',
      description: 'Convertissez automatiquement des objets JSON en interfaces TypeScript.',
    },
    'text-clean': {
      name: 'Nettoyage de texte',
      description: 'Supprimez les doublons, triez les lignes et retirez les espaces superflus d’un texte.',
    },
    'unicode-convert': {
      name: 'Convertisseur Unicode',
      description: 'Convertissez du texte au format Unicode \\uXXXX et inversement.',
    },
    'utf8-encode': {
      name: 'Encodeur UTF-8',
      description: 'Convertissez du texte en octets UTF-8 hexadécimaux et inversement.',
    },
    'hex-encode': {
      name: 'Encodeur hexadécimal',
      description: 'Convertissez du texte en hexadécimal et inversement.',
    },
    'escape-encode': {
      name: 'Encodeur de caractères d’échappement',
      description: 'Encodez et décodez les caractères spéciaux comme escape() et unescape() en JavaScript.',
    },
    'js-formatter': {
      name: 'Mise en forme JS/HTML',
      description: 'Mettez en forme ou minifiez du code JavaScript et HTML en un instant.',
    },
    'css-formatter': {
      name: 'Mise en forme CSS',
      description: 'Mettez en forme du code CSS avec une indentation soignée, ou minifiez-le.',
    },
    'json-escape': {
      name: 'Échappement et minification JSON',
      description: 'Échappez des chaînes JSON, retirez leur échappement ou minifiez-les.',
    },
    'morse-code': {
      name: 'Code Morse',
      description: 'Convertissez du texte en morse et inversement, puis écoutez le résultat.',
    },
    'xml-json': {
      name: 'Convertisseur XML-JSON',
      description: 'Convertissez du XML en JSON et inversement, attributs compris.',
    },
  },
} satisfies Texts;
