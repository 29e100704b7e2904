import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Contador de palavras – Carateres e tempo de leitura',
    description:
      'Conte as palavras, os carateres, as frases e os parágrafos de um texto e veja quanto tempo demora a lê-lo.',
    keywords: ['contador de palavras', 'contar carateres', 'tempo de leitura', 'contador de frases'],
  },
  inputLabel: 'Colar ou digitar texto',
  placeholder: 'Escreva ou cole o seu texto aqui — as estatísticas atualizam em tempo real...',
  figures: {
    chars: 'Carateres',
    charsNoSpace: 'Sem espaços',
    words: 'Palavras',
    sentences: 'Frases',
    paragraphs: 'Parágrafos',
    lines: 'Linhas',
    readingTime: 'Tempo de leitura',
  },
} satisfies Texts;
