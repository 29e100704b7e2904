import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore di basi – Binario, ottale, decimale, esadecimale',
    description: 'Converti numeri interi di qualsiasi lunghezza tra binario, ottale, decimale ed esadecimale.',
    keywords: ['convertitore di basi', 'da binario a decimale', 'da decimale a esadecimale', 'convertitore ottale'],
  },
} satisfies Texts;
