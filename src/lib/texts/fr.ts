import type {Texts} from './en.ts';

export default {
  copy: 'Copier',
  copied: 'Copié ✓',
  clear: 'Effacer',
  swap: 'Inverser',
  liveHint: 'Le résultat s’actualise pendant la saisie.',
  blankInput: 'Veuillez saisir quelque chose',
  processedLocally: "Traitement entièrement dans votre navigateur — aucun données n'est envoyé vers un serveur",
} satisfies Texts;
