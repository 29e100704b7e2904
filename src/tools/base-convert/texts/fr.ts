import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Number Base Converter – Binary, Octal, Decimal, Hex',
    description: 'Convert whole numbers of any length between binary, octal, decimal and hexadecimal.',
    keywords: ['number base converter', 'binary to decimal', 'decimal to hex', 'octal converter'],
  },
  sourceBase: 'Base source',
  baseButtons: {
    2: 'Binaire (2)',
    8: 'Octal (8)',
    10: 'Décimal (10)',
    16: 'Hexadécimal (16)',
  },
  inputLabel: "Numéro d'entrée",
  hint: 'Les valeurs se mettent à jour automatiquement lorsque vous tapez ou modifiez la base de départ.',
  baseNames: {
    2: 'Binaire',
    8: 'Octal',
    10: 'Décimal',
    16: 'Hexadécimal',
  },
  note: 'Traitement entièrement dans votre navigateur — supporte BigInt pour de grands nombres',
} satisfies Texts;
