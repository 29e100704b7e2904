import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Código Morse – Traduzir e ouvir',
    description: 'Converta texto em código Morse e vice-versa, e reproduza-o com som.',
    keywords: ['código Morse', 'tradutor de Morse', 'texto para Morse', 'Morse com som'],
  },
} satisfies Texts;
