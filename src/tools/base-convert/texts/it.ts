import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore di basi – Binario, ottale, decimale, esadecimale',
    description: 'Converti numeri interi di qualsiasi lunghezza tra binario, ottale, decimale ed esadecimale.',
    keywords: ['convertitore di basi', 'da binario a decimale', 'da decimale a esadecimale', 'convertitore ottale'],
  },
  sourceBase: 'Base di origine',
  baseButtons: {
    2: 'Binario (2)',
    8: 'Ottale (8)',
    10: 'Decimale (10)',
    16: 'Esadecimale (16)',
  },
  inputLabel: 'Numero di input',
  hint: 'I valori si aggiornano automaticamente mentre digitate o modificate la base di origine.',
  baseNames: {
    2: 'Binario',
    8: 'Ottale',
    10: 'Decimale',
    16: 'Esadecimale',
  },
  note: 'Elaborato completamente nel tuo browser — supporta BigInt per numeri grandi',
} satisfies Texts;
