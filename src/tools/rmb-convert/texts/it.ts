import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Importi in yuan – Numerali cinesi formali',
    description: 'Scrivi un importo in yuan con i numerali cinesi formali usati in ricevute, fatture e contratti.',
    keywords: ['RMB in maiuscolo', 'yuan in lettere', 'CNY', 'numerali finanziari', '人民币大写'],
  },
  amount: 'Importo in yuan',
  example: 'Esempio: 1234.56',
  convert: 'Converti in numeri cinesi',
  invalid: 'Inserisci l’importo solo con cifre e un punto: 1234.56.',
  tooLarge: "L'importo arrotondato può avere al massimo 16 cifre prima del punto decimale.",
  privacy: "Gli importi sono arrotondati all'unità più vicina (fen) su questo dispositivo.",
} satisfies Texts;
