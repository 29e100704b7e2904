import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Bildformat-Converter – PNG, JPEG, WebP online',
    description: 'Wandeln Sie Bilder zwischen PNG, JPEG und WebP um. Die Bilder bleiben auf Ihrem Gerät.',
    keywords: ['Bild konvertieren', 'PNG in JPG', 'JPG in WebP', 'WebP in PNG'],
  },
} satisfies Texts;
