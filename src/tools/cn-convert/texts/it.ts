import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cinese semplificato e tradizionale',
    description: 'Converti i caratteri cinesi più comuni tra forma semplificata e tradizionale.',
    keywords: ['convertitore cinese', 'cinese semplificato', 'cinese tradizionale', '繁简转换'],
  },
  s2t: 'Semplificato → Tradizionale',
  t2s: 'Tradizionale → Semplificato',
  simplified: 'Inserisci caratteri cinesi semplificati',
  traditional: 'Inserisci caratteri cinesi tradizionali',
  help: 'Il risultato si aggiorna mentre digitate o cambiate direzione.',
  result: 'testo convertito',
  privacy: 'Il tuo testo rimane su questo dispositivo.',
} satisfies Texts;
