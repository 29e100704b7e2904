import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Renminbi-Beträge in Schriftzeichen – für Rechnungen',
    description:
      'Schreiben Sie einen Yuan-Betrag in den formellen chinesischen Zahlzeichen, wie sie auf Quittungen, Rechnungen und in Verträgen stehen.',
    keywords: ['RMB ausschreiben', 'Yuan in Worten', 'CNY', 'chinesische Finanzzahlen', '人民币大写'],
  },
  amount: 'Betrag in Yuan',
  example: 'Beispiel: 1234.56',
  convert: 'In chinesische Ziffern umwandeln',
  invalid: 'Geben Sie den Betrag nur mit Ziffern und Punkt ein, z. B. 1234.56.',
  tooLarge: 'Der gerundete Betrag darf maximal 16 Ziffern vor dem Dezimalpunkt haben.',
  privacy: 'Die Beträge werden auf die nächste Fen gerundet.',
} satisfies Texts;
