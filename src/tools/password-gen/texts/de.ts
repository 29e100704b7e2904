import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Passwortgenerator – sichere Zufallspasswörter',
    description:
      'Erzeugen Sie sichere Zufallspasswörter mit der gewünschten Länge und den gewünschten Zeichen, direkt auf Ihrem Gerät.',
    keywords: ['Passwortgenerator', 'Passwort erstellen', 'sicheres Passwort', 'Zufallspasswort'],
  },
} satisfies Texts;
