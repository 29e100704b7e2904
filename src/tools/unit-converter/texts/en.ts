const texts = {
  head: {
    title: 'Unit Converter – 234 Units and 100 Calculators',
    description:
      'Convert length, weight, temperature, power, and more, with calculators for everyday life, cooling, and data centers.',
    keywords: ['unit converter', 'measurement converter', 'kVA calculator', 'refrigeration ton', 'PUE calculator'],
  },
};

export type Texts = typeof texts;
export default texts;
