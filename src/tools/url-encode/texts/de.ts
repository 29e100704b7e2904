import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL-Kodierer – Sonderzeichen in URLs',
    description:
      'Kodieren Sie Sonderzeichen für die Verwendung in einer URL oder machen Sie prozentkodierten Text wieder lesbar.',
    keywords: ['URL kodieren', 'URL dekodieren', 'URL-Encoder', 'Prozentkodierung'],
  },
  encode: {
    placeholder: 'Text oder URL eingeben, um zu codieren...',
  },
  decode: {
    placeholder: 'Geben Sie eine URL-encodete Zeichenkette ein, um sie zu decodieren...',
  },
  failure: 'Umrechnung fehlgeschlagen: ungültiger Eingabeformat',
} satisfies Texts;
