import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Fotos schwärzen und kombinieren',
    description:
      'Private Angaben schwärzen, ein Textwasserzeichen ergänzen oder Screenshots zu einem Bild zusammensetzen.',
  },
} satisfies Texts;
