import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Color Converter – HEX, RGB and HSL',
    description: 'Convert colors between HEX, RGB and HSL and see a live preview while you type.',
    keywords: ['color converter', 'HEX to RGB', 'RGB to HSL', 'color codes'],
  },
  pickColor: 'Elige un color',
} satisfies Texts;
