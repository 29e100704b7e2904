import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de bases – Binário, octal, decimal e hexadecimal',
    description: 'Converta números inteiros de qualquer comprimento entre binário, octal, decimal e hexadecimal.',
    keywords: ['conversor de bases numéricas', 'binário para decimal', 'decimal para hexadecimal', 'conversor octal'],
  },
  sourceBase: 'Base de Origem',
  baseButtons: {
    2: 'Binário (2)',
    8: 'Octal (8)',
    10: 'Decimal (10)',
    16: 'Hexadecimal (16)',
  },
  inputLabel: 'Número de entrada',
  hint: 'Os valores atualizam automaticamente à medida que escreve ou altera a base de origem.',
  baseNames: {
    2: 'Binário',
    8: 'Octal',
    10: 'Decimal',
    16: 'Hexadecimal',
  },
  note: 'Processado inteiramente no seu navegador — suporta BigInt para números grandes',
} satisfies Texts;
