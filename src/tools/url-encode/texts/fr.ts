import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Encodeur et décodeur d’URL – Caractères spéciaux en %XX',
    description: 'Encodez les caractères spéciaux pour les utiliser dans une URL, ou décodez un texte encodé en %XX.',
    keywords: ['encoder une URL', 'décoder une URL', 'encodage pourcent', 'encodeURIComponent'],
  },
  encode: {
    placeholder: 'Saisissez le texte ou l’URL à encoder…',
  },
  decode: {
    placeholder: 'Saisissez le texte ou l’URL à décoder…',
  },
  failure: 'Échec de la conversion : format de saisie non valide',
} satisfies Texts;
