import type {Texts} from './en.ts';

export default {
  head: {
    title: 'XML-JSON-Konverter – in beide Richtungen',
    description:
      'Wandeln Sie XML in JSON oder JSON in XML um, Attribute inbegriffen. Ihre Daten bleiben auf Ihrem Gerät.',
    keywords: ['XML in JSON', 'JSON in XML', 'XML-Konverter', 'XML-Attribute'],
  },
  input: 'Eingabe {format}',
  convert: 'Umwandeln',
  output: '{format}-Ausgabe',
  failed: 'Konvertierung fehlgeschlagen: {reason}',
  checkInput: 'Bitte überprüfen Sie Ihre Eingabe',
} satisfies Texts;
