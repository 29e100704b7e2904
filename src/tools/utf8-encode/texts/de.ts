import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UTF-8-Encoder/Decoder – Text in Bytes umwandeln',
    description:
      'Zeigen Sie die UTF-8-Bytes eines Textes hexadezimal an oder wandeln Sie solche Bytes wieder in Text um.',
    keywords: ['UTF-8 kodieren', 'UTF-8 dekodieren', 'Text in Bytes', 'UTF-8 hexadezimal'],
  },
} satisfies Texts;
