import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Dal cinese al pinyin – Toni con accenti o numeri',
    description: 'Trascrivi i caratteri cinesi in pinyin, con i toni come accenti, come numeri o senza toni.',
    keywords: ['convertitore pinyin', 'Hanzi', 'mandarino', 'romanizzazione', '汉字转拼音'],
  },
  formats: 'Formato di output',
  tone: 'I segni tonali',
  number: 'I numeri tonali',
  plain: 'Senza toni',
  input: 'Inserisci caratteri cinesi',
  convert: 'Converti in Pinyin',
  result: 'risultato in Pinyin',
  privacy: 'Il tuo testo rimane su questo dispositivo.',
} satisfies Texts;
