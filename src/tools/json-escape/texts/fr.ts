import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Échappement JSON – Échapper, rétablir et minifier',
    description:
      'Échappez un texte pour l’insérer dans une chaîne JSON, retirez l’échappement ou supprimez les espaces inutiles d’un JSON.',
    keywords: ['échapper du JSON', 'déséchapper du JSON', 'minifier du JSON', 'chaîne JSON'],
  },
  escape: {
    placeholder: 'Collez le texte à échapper…',
  },
  unescape: {
    placeholder: 'Collez la chaîne échappée…',
  },
  compress: {
    label: 'Minifier',
    inputLabel: 'Entrée JSON',
    placeholder: 'Collez le JSON à minifier…',
  },
  failure: 'Échec du traitement : vérifiez votre saisie',
} satisfies Texts;
