import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Échappement HTML – Encoder et décoder les entités',
    description: 'Échappez un texte pour l’insérer dans du HTML, ou reconvertissez les entités HTML en caractères.',
    keywords: ['échappement HTML', 'décoder du HTML', 'entités HTML', 'protection XSS'],
  },
  escape: {
    placeholder: 'Saisissez du HTML, p. ex. <div class="test">',
  },
  unescape: {
    placeholder: 'Saisissez le texte échappé, p. ex. &lt;div&gt;',
  },
} satisfies Texts;
