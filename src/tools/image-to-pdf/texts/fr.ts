import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Image en PDF – Convertir des JPG, PNG et WebP',
    description:
      'Ordonnez des images JPG, PNG ou WebP et enregistrez-les en un seul PDF. Vos images restent sur votre appareil.',
    keywords: ['image en PDF', 'JPG en PDF', 'PNG en PDF', 'photos en PDF'],
  },
} satisfies Texts;
