import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Encodeur et décodeur hexadécimal – Du texte à l’hexa',
    description: 'Convertissez du texte en hexadécimal, et de l’hexadécimal en texte.',
    keywords: ['encodeur hexadécimal', 'décodeur hexadécimal', 'texte en hexadécimal', 'hexadécimal en texte'],
  },
  decode: {
    inputLabel: 'Chaîne hexadécimale',
    placeholder: 'Saisissez une chaîne hexadécimale, p. ex. 48 65 6C 6C 6F…',
    failure: 'Échec du décodage : ce n’est pas une chaîne hexadécimale valide',
  },
} satisfies Texts;
