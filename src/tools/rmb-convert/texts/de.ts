import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Renminbi-Beträge in Schriftzeichen – für Rechnungen',
    description:
      'Schreiben Sie einen Yuan-Betrag in den formellen chinesischen Zahlzeichen, wie sie auf Quittungen, Rechnungen und in Verträgen stehen.',
    keywords: ['RMB ausschreiben', 'Yuan in Worten', 'CNY', 'chinesische Finanzzahlen', '人民币大写'],
  },
} satisfies Texts;
