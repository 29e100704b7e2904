import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JavaScript-Encoder/Decoder für Escape-Zeichen',
    description: 'Kodieren Sie Text wie escape() in JavaScript mit %XX und %uXXXX und dekodieren Sie ihn wieder.',
    keywords: ['escape() in JavaScript', 'unescape()', 'Escape-Zeichen', '%u-Kodierung'],
  },
  decode: {
    placeholder: 'Geben Sie den escaped String ein, z. B. %u4F60%u597D...',
    failure: 'Decoding fehlgeschlagen: Eingabe ist kein gültiger escaped String',
  },
} satisfies Texts;
