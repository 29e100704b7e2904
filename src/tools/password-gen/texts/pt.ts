import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Gerador de palavras-passe – Aleatórias e fortes',
    description:
      'Gere no seu dispositivo palavras-passe aleatórias e fortes, com o comprimento e os carateres que escolher.',
    keywords: ['gerador de palavras-passe', 'palavra-passe aleatória', 'palavra-passe forte', 'password segura'],
  },
} satisfies Texts;
