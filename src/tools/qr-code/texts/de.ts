import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR-Code-Generator – QR-Code als PNG speichern',
    description:
      'Machen Sie aus einem Text oder einer Webadresse einen QR-Code und speichern Sie ihn als PNG-Bild, alles auf Ihrem Gerät.',
    keywords: ['QR-Code erstellen', 'QR-Code-Generator', 'QR-Code als PNG', 'Link in QR-Code'],
  },
} satisfies Texts;
