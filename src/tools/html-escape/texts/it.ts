import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape HTML – Codifica e decodifica le entità',
    description: 'Applica l’escape a un testo per inserirlo nell’HTML o riconverti le entità HTML in caratteri.',
    keywords: ['escape HTML', 'unescape HTML', 'entità HTML', 'prevenire XSS'],
  },
  escape: {
    placeholder: 'Inserisci il codice HTML, ad es. <div class="test">',
  },
  unescape: {
    placeholder: 'Inserisci il testo con escape, ad es. &lt;div&gt;',
  },
} satisfies Texts;
