import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de bases – Binario, octal, decimal y hexadecimal',
    description: 'Convierte números enteros de cualquier longitud entre binario, octal, decimal y hexadecimal.',
    keywords: ['conversor de bases numéricas', 'binario a decimal', 'decimal a hexadecimal', 'conversor octal'],
  },
  sourceBase: 'Base de origen',
  baseButtons: {
    2: 'Binario (2)',
    8: 'Octal (8)',
    10: 'Decimal (10)',
    16: 'Hexadecimal (16)',
  },
  inputLabel: 'Número de entrada',
  hint: 'Los valores se actualizan automáticamente al escribir o modificar la base de origen.',
  baseNames: {
    2: 'Binario',
    8: 'Octal',
    10: 'Decimal',
    16: 'Hexadecimal',
  },
  note: 'Procesado completamente en tu navegador — soporta BigInt para números grandes',
} satisfies Texts;
