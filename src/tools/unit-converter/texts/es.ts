import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de unidades – 234 unidades y 100 calculadoras',
    description:
      'Convierte longitud, peso, temperatura, potencia y más, con calculadoras para el día a día, la refrigeración y los centros de datos.',
    keywords: [
      'convertir unidades',
      'conversor de medidas',
      'calculadora de kVA',
      'tonelada de refrigeración',
      'calculadora de PUE',
    ],
  },
} satisfies Texts;
