import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Código morse – Traduce y escucha',
    description: 'Convierte texto a código morse y viceversa, y reprodúcelo con sonido.',
    keywords: ['código morse', 'traductor de morse', 'texto a morse', 'morse con sonido'],
  },
  encode: {
    label: 'Texto → Morse',
    heading: 'Código morse',
  },
  decode: {
    label: 'Morse → Texto',
    inputLabel: 'Código morse de entrada',
    placeholder: 'Escribe código morse, p. ej., .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: 'Texto decodificado',
    failure: 'No se ha podido decodificar: el código morse no es válido',
  },
  play: 'Reproducir',
  stop: 'Detener',
} satisfies Texts;
