import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Encodeur et décodeur UTF-8 – Du texte aux octets',
    description:
      'Affichez les octets UTF-8 d’un texte en hexadécimal, ou reconvertissez des octets hexadécimaux en texte.',
    keywords: ['encodeur UTF-8', 'décodeur UTF-8', 'texte en octets', 'UTF-8 hexadécimal'],
  },
  decode: {
    inputLabel: 'Séquence d’octets UTF-8',
    placeholder: 'Saisissez des octets en hexadécimal, p. ex. 48 65 6C 6C 6F…',
    failure: 'Échec du décodage : ce n’est pas une séquence d’octets UTF-8 valide',
  },
} satisfies Texts;
