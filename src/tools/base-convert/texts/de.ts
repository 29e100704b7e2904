import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Basewandler – Binär, Hexadezimal, Oktal, Dezimal',
    description: 'Konvertieren Sie Zahlen zwischen Binär-, Oktal-, Dezimal- und Hexadezimalzahlen.',
    keywords: ['Zahlensystemumrechner', 'Binär in Dezimal', 'Hex-Converter', 'Basenkonvertierung'],
  },
} satisfies Texts;
