import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formatador de SQL – Consultas fáceis de ler',
    description: 'Formate consultas SQL de acordo com o dialeto e com a indentação que preferir.',
    keywords: ['formatador de SQL', 'SQL legível', 'formatar SQL', 'indentar SQL'],
  },
} satisfies Texts;
