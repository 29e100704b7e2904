import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Morse Code – Translate and Listen',
    description: 'Turn text into Morse code and back, and play it as sound.',
    keywords: ['Morse code', 'Morse translator', 'text to Morse', 'Morse audio'],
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
