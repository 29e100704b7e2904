import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Morse Code – Translate and Listen',
    description: 'Turn text into Morse code and back, and play it as sound.',
    keywords: ['Morse code', 'Morse translator', 'text to Morse', 'Morse audio'],
  },
  encode: {
    label: 'Texto → Morse',
    heading: 'Código Morse',
  },
  decode: {
    label: 'Morse → Texto',
    inputLabel: 'Código Morse a descodificar',
    placeholder: 'Introduza código Morse, p. ex. .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: 'Texto descodificado',
    failure: 'Não foi possível descodificar: o código Morse não é válido',
  },
  play: 'Reproduzir',
  stop: 'Parar',
} satisfies Texts;
