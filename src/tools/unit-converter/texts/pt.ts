import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de unidades – 234 unidades e 100 calculadoras',
    description:
      'Converta comprimento, peso, temperatura, potência e muito mais, com calculadoras para o dia a dia, a refrigeração e os centros de dados.',
    keywords: [
      'converter unidades',
      'conversor de medidas',
      'calculadora de kVA',
      'tonelada de refrigeração',
      'calculadora de PUE',
    ],
  },
} satisfies Texts;
