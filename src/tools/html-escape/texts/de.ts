import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTML-Escape/Unescape – XSS verhindern',
    description:
      'Maskieren Sie Sonderzeichen, damit Text sicher in HTML steht, oder wandeln Sie HTML-Entitäten wieder in Zeichen um.',
    keywords: ['HTML escapen', 'HTML maskieren', 'HTML-Entitäten', 'HTML-Sonderzeichen'],
  },
  escape: {
    placeholder: 'Geben Sie HTML ein, z. B. <div class="test">',
  },
  unescape: {
    placeholder: 'Geben Sie den maskierten Text ein, z. B. &lt;div&gt;',
  },
} satisfies Texts;
