import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape de HTML – Codifica y decodifica entidades',
    description:
      'Escapa un texto para usarlo en HTML sin riesgos o vuelve a convertir las entidades HTML en caracteres.',
    keywords: ['escapar HTML', 'decodificar HTML', 'entidades HTML', 'evitar XSS'],
  },
  escape: {
    placeholder: 'Escribe HTML, p. ej., <div class="test">',
  },
  unescape: {
    placeholder: 'Escribe el texto escapado, p. ej., &lt;div&gt;',
  },
} satisfies Texts;
