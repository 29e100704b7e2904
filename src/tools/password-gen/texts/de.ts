import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Passwortgenerator – sichere Zufallspasswörter',
    description:
      'Erzeugen Sie sichere Zufallspasswörter mit der gewünschten Länge und den gewünschten Zeichen, direkt auf Ihrem Gerät.',
    keywords: ['Passwortgenerator', 'Passwort erstellen', 'sicheres Passwort', 'Zufallspasswort'],
  },
  heading: 'Generierte Passwörter',
  generating: 'Passwörter generieren…',
  length: 'Passwortlänge: {length}',
  symbolSet: 'Spezielle Zeichensatz',
  symbolSets: {
    common: 'Häufige Symbole (empfohlen)',
    extended: 'Erweiterte Symbole',
  },
  available: 'Verfügbar: ',
  generate: '5 neue Passwörter generieren',
  note: 'Per Browser mit {call} generiert — Passwörter verlassen nie Ihr Gerät',
} satisfies Texts;
