import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Encodeur et décodeur escape – escape() de JavaScript',
    description: 'Encodez du texte en %XX et %uXXXX comme la fonction escape() de JavaScript, ou décodez-le.',
    keywords: ['escape JavaScript', 'unescape', "caractères d'échappement", 'encodage %u'],
  },
  decode: {
    placeholder: 'Saisissez la chaîne échappée, p. ex. %u4F60%u597D…',
    failure: 'Échec du décodage : ce n’est pas une chaîne échappée valide',
  },
} satisfies Texts;
