import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape de HTML – Codificar e descodificar entidades',
    description:
      'Aplique escape a um texto para o usar em HTML com segurança ou volte a converter as entidades HTML em carateres.',
    keywords: ['escape de HTML', 'descodificar HTML', 'entidades HTML', 'evitar XSS'],
  },
  escape: {
    placeholder: 'Introduza HTML, p. ex., <div class="test">',
  },
  unescape: {
    placeholder: 'Introduza o texto com escape, p. ex., &lt;div&gt;',
  },
} satisfies Texts;
