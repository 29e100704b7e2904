import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Bild zu PDF – JPG und PNG online umwandeln',
    description:
      'Bringen Sie JPG-, PNG- oder WebP-Bilder in die richtige Reihenfolge und speichern Sie sie als ein PDF. Die Bilder bleiben auf Ihrem Gerät.',
    keywords: ['Bild in PDF umwandeln', 'JPG in PDF', 'PNG in PDF', 'Fotos in PDF'],
  },
} satisfies Texts;
