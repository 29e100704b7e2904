import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Importi in yuan – Numerali cinesi formali',
    description: 'Scrivi un importo in yuan con i numerali cinesi formali usati in ricevute, fatture e contratti.',
    keywords: ['RMB in maiuscolo', 'yuan in lettere', 'CNY', 'numerali finanziari', '人民币大写'],
  },
} satisfies Texts;
