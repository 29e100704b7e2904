import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hex-Encoder/Decoder – Text in Hex umwandeln',
    description: 'Wandeln Sie Text in Hexadezimalwerte um oder Hexadezimalwerte wieder in Text.',
    keywords: ['Text in Hex', 'Hex in Text', 'Hex kodieren', 'Hex dekodieren'],
  },
} satisfies Texts;
