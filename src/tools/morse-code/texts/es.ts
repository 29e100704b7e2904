import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Código morse – Traduce y escucha',
    description: 'Convierte texto a código morse y viceversa, y reprodúcelo con sonido.',
    keywords: ['código morse', 'traductor de morse', 'texto a morse', 'morse con sonido'],
  },
} satisfies Texts;
