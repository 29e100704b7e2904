import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Montantes em yuans em carateres chineses – Numerais formais',
    description:
      'Escreva um montante em yuans com os numerais chineses formais usados em recibos, faturas e contratos.',
    keywords: ['RMB em carateres formais', 'yuans por extenso', 'CNY', 'numerais financeiros', '人民币大写'],
  },
} satisfies Texts;
