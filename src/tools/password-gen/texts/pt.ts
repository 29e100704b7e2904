import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Gerador de palavras-passe – Aleatórias e fortes',
    description:
      'Gere no seu dispositivo palavras-passe aleatórias e fortes, com o comprimento e os carateres que escolher.',
    keywords: ['gerador de palavras-passe', 'palavra-passe aleatória', 'palavra-passe forte', 'password segura'],
  },
  heading: 'Palavras-passe geradas',
  generating: 'A gerar palavras-passe…',
  length: 'Comprimento da palavra-passe: {length}',
  symbolSet: 'Conjunto de símbolos',
  symbolSets: {
    common: 'Símbolos comuns (recomendado)',
    extended: 'Mais símbolos',
  },
  available: 'Disponíveis: ',
  generate: 'Gerar 5 novas palavras-passe',
  note: 'Geradas no seu navegador com {call} — as palavras-passe nunca saem do dispositivo',
} satisfies Texts;
