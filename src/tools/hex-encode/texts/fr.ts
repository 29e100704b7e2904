import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Encodeur et décodeur hexadécimal – Du texte à l’hexa',
    description: 'Convertissez du texte en hexadécimal, et de l’hexadécimal en texte.',
    keywords: ['encodeur hexadécimal', 'décodeur hexadécimal', 'texte en hexadécimal', 'hexadécimal en texte'],
  },
} satisfies Texts;
