import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTML Escape and Unescape – Entities Both Ways',
    description: 'Escape text for safe use in HTML, or turn HTML entities back into characters.',
    keywords: ['HTML escape', 'HTML unescape', 'HTML entities', 'prevent XSS'],
  },
  escape: {
    placeholder: 'Saisissez du HTML, p. ex. <div class="test">',
  },
  unescape: {
    placeholder: 'Saisissez le texte échappé, p. ex. &lt;div&gt;',
  },
} satisfies Texts;
