import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UTF-8-Kodierer – Text in Bytes umwandeln',
    description:
      'Zeigen Sie die UTF-8-Bytes eines Textes hexadezimal an oder wandeln Sie solche Bytes wieder in Text um.',
    keywords: ['UTF-8 kodieren', 'UTF-8 dekodieren', 'Text in Bytes', 'UTF-8 hexadezimal'],
  },
  decode: {
    inputLabel: 'Eingabe der UTF-8-Bytefolge',
    placeholder: 'Hex-Bytes eingeben, z. B. 48 65 6C 6C 6F…',
    failure: 'Decodierung fehlgeschlagen: Eingabe ist keine gültige UTF-8-Bytefolge',
  },
} satisfies Texts;
