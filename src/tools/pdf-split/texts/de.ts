import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF aufteilen – Seiten und Bereiche trennen',
    description:
      'Teilen Sie ein PDF in einzelne Seiten oder Seitenbereiche auf und speichern Sie die Teile als ZIP. Die Datei bleibt auf Ihrem Gerät.',
    keywords: ['PDF aufteilen', 'PDF trennen', 'PDF splitten', 'PDF-Seiten extrahieren'],
  },
} satisfies Texts;
