/*
 * Holds the French wording of the shared words, addressing the reader as “vous”. The English file
 * lends its type only, so none of its words can stand in for one left out here.
 */
import type {Texts} from './en.ts';

/**
 * Apostrophes are the typographic ’, as in “d’entrée”; a straight one would end the single-quoted
 * string unless it were escaped.
 */
export default {
  copy: 'Copier',
  copied: 'Copié ✓',
  clear: 'Effacer',
  swap: 'Inverser',
  encode: {
    label: 'Encoder',
    inputLabel: 'Texte d’entrée',
    placeholder: 'Saisissez le texte à encoder…',
    heading: 'Résultat encodé',
    failure: 'Échec de l’encodage',
  },
  decode: {
    label: 'Décoder',
    heading: 'Résultat décodé',
  },
  result: 'Résultat',
  resultReady: 'Résultat prêt',
  escape: 'Échapper',
  unescape: 'Déséchapper',
  escapedInput: 'Texte échappé',
  liveHint: 'Le résultat s’actualise pendant la saisie.',
  blankInput: 'Saisissez d’abord un texte',
  library: {
    loading: 'Chargement…',
    failed: 'Une partie de cet outil n’a pas pu être chargée. Réessayez ou rechargez la page.',
    retry: 'Réessayer',
    reload: 'Recharger la page',
  },
  processedLocally: 'Traitement entièrement dans votre navigateur — aucune donnée n’est envoyée à un serveur',
  staysOnDevice: 'Traitement complet dans votre navigateur — les fichiers ne quittent jamais votre appareil',
} satisfies Texts;
