import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDFs zusammenführen – aus mehreren Dateien wird eine',
    description:
      'Bringen Sie PDF-Dateien in die richtige Reihenfolge und fügen Sie sie zu einem Dokument zusammen. Die Dateien bleiben auf Ihrem Gerät.',
    keywords: ['PDF zusammenfügen', 'PDFs verbinden', 'PDF-Dateien zusammenführen', 'PDF mergen'],
  },
} satisfies Texts;
