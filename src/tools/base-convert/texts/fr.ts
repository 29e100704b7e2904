import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversion de bases – Binaire, octal, décimal, hexadécimal',
    description: 'Convertissez des nombres entiers de toute longueur entre binaire, octal, décimal et hexadécimal.',
    keywords: ['convertisseur de base', 'binaire en décimal', 'décimal en hexadécimal', 'convertisseur octal'],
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
