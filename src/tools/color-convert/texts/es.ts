import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de colores – HEX, RGB y HSL',
    description: 'Convierte colores entre HEX, RGB y HSL y mira el resultado mientras escribes.',
    keywords: ['conversor de colores', 'HEX a RGB', 'RGB a HSL', 'códigos de color'],
  },
  pickColor: 'Elige un color',
} satisfies Texts;
