import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Aperçu Markdown – Voir le rendu en écrivant',
    description:
      'Écrivez en Markdown et voyez aussitôt le résultat mis en forme. Votre texte reste sur votre appareil.',
    keywords: ['aperçu Markdown', 'éditeur Markdown', 'Markdown en HTML', 'visionneuse Markdown'],
  },
  loadSample: 'Charger un exemple',
  copy: 'Copier en HTML',
  copied: 'Copié ✓',
  placeholder: 'Saisissez votre texte en Markdown ici...',
  preview: 'Aperçu',
  emptyHint: 'L’aperçu s’affichera ici…',
  imageMarker: 'Image externe non chargée',
  failed: 'Impossible d’afficher l’aperçu de ce texte. Essayez avec un passage plus court.',
} satisfies Texts;
