import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode-Konverter – Text in \\uXXXX und zurück',
    description: 'Wandeln Sie Text in Escape-Sequenzen der Form \\uXXXX um oder solche Sequenzen wieder in Text.',
    keywords: ['Unicode-Konverter', 'Unicode-Escape-Sequenz', 'Text in Unicode', 'Unicode in Text'],
  },
  decode: {
    inputLabel: 'Eingabe des Unicode-Strings',
    placeholder: 'Geben Sie einen \\u-geformten Unicode-String ein...',
    failure: 'Decodierung fehlgeschlagen: Eingabe ist kein gültiger Unicode-String',
  },
} satisfies Texts;
