import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, emoji and all other Unicode characters included. Runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  encode: {
    label: 'Kodieren',
    inputLabel: 'Eingabetext',
    placeholder: 'Geben Sie den Text ein, um ihn zu codieren...',
    heading: 'Codierte Ausgabe',
    failure: 'Codierung fehlgeschlagen',
  },
  decode: {
    label: 'Dekodieren',
    inputLabel: 'Eingabe-Base64-String',
    placeholder: 'Geben Sie einen Base64-String ein, um ihn zu decodieren...',
    heading: 'Decodierte Ausgabe',
    failure: 'Decodierung fehlgeschlagen: Eingabe ist kein gültiger Base64-String',
  },
} satisfies Texts;
