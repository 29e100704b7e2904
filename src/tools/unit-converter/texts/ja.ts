import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unit Converter – 234 Units and 100 Calculators',
    description:
      'Convert units of length, weight, temperature, power and more, and calculate everyday, cooling and data center figures.',
    keywords: ['unit converter', 'measurement converter', 'kVA calculator', 'refrigeration ton', 'PUE calculator'],
  },
} satisfies Texts;
