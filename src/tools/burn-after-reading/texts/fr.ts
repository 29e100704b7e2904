import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Message à lecture unique',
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
} satisfies Texts;
