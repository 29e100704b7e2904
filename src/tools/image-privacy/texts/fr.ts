import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Masquage et collage de photos',
    description:
      'Masquez les informations privées, ajoutez un texte en filigrane ou assemblez des captures d’écran en une seule image.',
  },
} satisfies Texts;
