import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Number Base Converter – Binary, Octal, Decimal, Hex',
    description: 'Convert whole numbers of any length between binary, octal, decimal and hexadecimal.',
    keywords: ['number base converter', 'binary to decimal', 'decimal to hex', 'octal converter'],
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
