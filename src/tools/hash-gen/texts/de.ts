import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hash-Generator – SHA-1, SHA-256, SHA-512 online',
    description:
      'Berechnen Sie die Hashwerte eines Textes mit SHA-1, SHA-256, SHA-384 und SHA-512 direkt auf Ihrem Gerät.',
    keywords: ['Hashwert berechnen', 'SHA-256', 'SHA-512', 'SHA-1', 'Prüfsumme'],
  },
  placeholder: 'Text zum Hashen eingeben...',
  hint: 'Alle vier Hash-Werte werden automatisch nach Beendung der Eingabe aktualisiert.',
  note: 'Vollständig im Browser verarbeitet – keine Daten verlassen Ihr Gerät',
} satisfies Texts;
