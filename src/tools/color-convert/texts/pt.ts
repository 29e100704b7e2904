import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de cores – HEX, RGB e HSL',
    description: 'Converta cores entre HEX, RGB e HSL e veja o resultado à medida que escreve.',
    keywords: ['conversor de cores', 'HEX para RGB', 'RGB para HSL', 'códigos de cor'],
  },
  pickColor: 'escolher uma cor',
} satisfies Texts;
