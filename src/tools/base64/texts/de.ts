import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64-Encoder/Decoder – kodieren und dekodieren online',
    description: 'Kodieren Sie Text in Base64 oder dekodieren Sie Base64 in Text, auch mit Umlauten und Emojis.',
    keywords: ['Base64 kodieren', 'Base64 dekodieren', 'Text in Base64', 'Base64 in Text'],
  },
  decode: {
    inputLabel: 'Eingabe-Base64-String',
    placeholder: 'Geben Sie einen Base64-String ein, um ihn zu decodieren...',
    failure: 'Decodierung fehlgeschlagen: Eingabe ist kein gültiger Base64-String',
  },
} satisfies Texts;
