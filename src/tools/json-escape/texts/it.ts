import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape JSON – Applica, rimuovi e minimizza',
    description:
      'Applica l’escape a un testo per usarlo in una stringa JSON, rimuovilo o elimina gli spazi superflui da un JSON.',
    keywords: ['escape JSON', 'unescape JSON', 'minimizzare JSON', 'stringa JSON'],
  },
} satisfies Texts;
