import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador e descodificador UTF-8 – De texto para bytes',
    description: 'Veja em hexadecimal os bytes UTF-8 de um texto ou converta bytes hexadecimais em texto.',
    keywords: ['codificador UTF-8', 'descodificador UTF-8', 'texto para bytes', 'UTF-8 em hexadecimal'],
  },
  decode: {
    inputLabel: 'Sequência de bytes UTF-8',
    placeholder: 'Introduza bytes em hexadecimal, p. ex., 48 65 6C 6C 6F…',
    failure: 'Não foi possível descodificar: a sequência de bytes UTF-8 não é válida',
  },
} satisfies Texts;
