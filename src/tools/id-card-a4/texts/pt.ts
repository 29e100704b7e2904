import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Documento de identificação em A4',
    description:
      'Alinhe os dois lados de um cartão, indique a finalidade numa marca de água e imprima em tamanho real numa folha A4.',
    keywords: ['cartão de cidadão', 'identidade', 'A4', 'frente e verso', 'fotocópia', 'PDF', 'marca de água'],
  },
} satisfies Texts;
