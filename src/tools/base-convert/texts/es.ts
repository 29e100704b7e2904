import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de bases – Binario, octal, decimal y hexadecimal',
    description: 'Convierte números enteros de cualquier longitud entre binario, octal, decimal y hexadecimal.',
    keywords: ['conversor de bases numéricas', 'binario a decimal', 'decimal a hexadecimal', 'conversor octal'],
  },
} satisfies Texts;
