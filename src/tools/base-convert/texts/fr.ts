import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversion de bases – Binaire, octal, décimal, hexadécimal',
    description: 'Convertissez des nombres entiers de toute longueur entre binaire, octal, décimal et hexadécimal.',
    keywords: ['convertisseur de base', 'binaire en décimal', 'décimal en hexadécimal', 'convertisseur octal'],
  },
} satisfies Texts;
