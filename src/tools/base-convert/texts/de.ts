import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Zahlensystem-Konverter – Binär, Hexadezimal, Oktal, Dezimal',
    description: 'Konvertieren Sie Zahlen zwischen Binär-, Oktal-, Dezimal- und Hexadezimalzahlen.',
    keywords: ['Zahlensystemumrechner', 'Binär in Dezimal', 'Hex-Converter', 'Basenkonvertierung'],
  },
  sourceBase: 'Quellbasis',
  baseButtons: {
    2: 'Binär (2)',
    8: 'Oktal (8)',
    10: 'Dezimal (10)',
    16: 'Hexadezimal (16)',
  },
  inputLabel: 'Eingabewert',
  hint: 'Die Werte aktualisieren sich automatisch, sobald Sie eingeben oder die Quellbasis ändern.',
  baseNames: {
    2: 'Binär',
    8: 'Oktal',
    10: 'Dezimal',
    16: 'Hexadezimal',
  },
  note: 'Vollständig im Browser verarbeitet – unterstützt BigInt für große Zahlen',
} satisfies Texts;
