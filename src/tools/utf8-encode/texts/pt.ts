import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador e descodificador UTF-8 – De texto para bytes',
    description: 'Veja em hexadecimal os bytes UTF-8 de um texto ou converta bytes hexadecimais em texto.',
    keywords: ['codificador UTF-8', 'descodificador UTF-8', 'texto para bytes', 'UTF-8 em hexadecimal'],
  },
} satisfies Texts;
