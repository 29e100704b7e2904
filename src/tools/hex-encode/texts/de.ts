import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hex-Encoder/Decoder – Text in Hex umwandeln',
    description: 'Wandeln Sie Text in Hexadezimalwerte um oder Hexadezimalwerte wieder in Text.',
    keywords: ['Text in Hex', 'Hex in Text', 'Hex kodieren', 'Hex dekodieren'],
  },
  decode: {
    inputLabel: 'Hex-String eingeben',
    placeholder: 'Hexadezimale Zeichenfolge eingeben, z. B. 48 65 6C 6C 6F…',
    failure: 'Decoding fehlgeschlagen: Eingabe ist keine gültige Hex-Zeichenkette',
  },
} satisfies Texts;
