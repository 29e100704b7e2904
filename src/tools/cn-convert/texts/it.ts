import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cinese semplificato e tradizionale',
    description: 'Converti i caratteri cinesi più comuni tra forma semplificata e tradizionale.',
    keywords: ['convertitore cinese', 'cinese semplificato', 'cinese tradizionale', '繁简转换'],
  },
} satisfies Texts;
