import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Contador de palavras – Carateres e tempo de leitura',
    description:
      'Conte as palavras, os carateres, as frases e os parágrafos de um texto e veja quanto tempo demora a lê-lo.',
    keywords: ['contador de palavras', 'contar carateres', 'tempo de leitura', 'contador de frases'],
  },
} satisfies Texts;
