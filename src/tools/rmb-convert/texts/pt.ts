import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Montantes em yuans em carateres chineses – Numerais formais',
    description:
      'Escreva um montante em yuans com os numerais chineses formais usados em recibos, faturas e contratos.',
    keywords: ['RMB em carateres formais', 'yuans por extenso', 'CNY', 'numerais financeiros', '人民币大写'],
  },
  amount: 'Valor em yuan',
  example: 'Exemplo: 1234.56',
  convert: 'Converter para números chineses',
  invalid: 'Introduza o valor só com algarismos e um ponto: 1234.56.',
  tooLarge: 'O valor arredondado pode ter no máximo 16 dígitos antes do ponto decimal.',
  privacy: 'Os valores arredondam-se para a unidade mais próxima de fen neste dispositivo.',
} satisfies Texts;
