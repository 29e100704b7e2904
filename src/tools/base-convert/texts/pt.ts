import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de bases – Binário, octal, decimal e hexadecimal',
    description: 'Converta números inteiros de qualquer comprimento entre binário, octal, decimal e hexadecimal.',
    keywords: ['conversor de bases numéricas', 'binário para decimal', 'decimal para hexadecimal', 'conversor octal'],
  },
} satisfies Texts;
