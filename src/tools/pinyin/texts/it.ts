import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Dal cinese al pinyin – Toni con accenti o numeri',
    description: 'Trascrivi i caratteri cinesi in pinyin, con i toni come accenti, come numeri o senza toni.',
    keywords: ['convertitore pinyin', 'Hanzi', 'mandarino', 'romanizzazione', '汉字转拼音'],
  },
} satisfies Texts;
