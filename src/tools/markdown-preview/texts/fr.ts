import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Aperçu Markdown – Voir le rendu en écrivant',
    description:
      'Écrivez en Markdown et voyez aussitôt le résultat mis en forme. Votre texte reste sur votre appareil.',
    keywords: ['aperçu Markdown', 'éditeur Markdown', 'Markdown en HTML', 'visionneuse Markdown'],
  },
} satisfies Texts;
