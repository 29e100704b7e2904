import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Código Morse – Traduzir e ouvir',
    description: 'Converta texto em código Morse e vice-versa, e reproduza-o com som.',
    keywords: ['código Morse', 'tradutor de Morse', 'texto para Morse', 'Morse com som'],
  },
  encode: {
    label: 'Texto → Morse',
    heading: 'Código Morse',
  },
  decode: {
    label: 'Morse → Texto',
    inputLabel: 'Código Morse a descodificar',
    placeholder: 'Introduza código Morse, p. ex., .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: 'Texto descodificado',
    failure: 'Não foi possível descodificar: o código Morse não é válido',
  },
  play: 'Reproduzir',
  stop: 'Parar',
} satisfies Texts;
