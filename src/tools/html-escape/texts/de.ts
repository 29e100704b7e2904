import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTML-Escape/Unescape – XSS verhindern',
    description:
      'Maskieren Sie Sonderzeichen, damit Text sicher in HTML steht, oder wandeln Sie HTML-Entitäten wieder in Zeichen um.',
    keywords: ['HTML escapen', 'HTML maskieren', 'HTML-Entitäten', 'HTML-Sonderzeichen'],
  },
} satisfies Texts;
