import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape Encoder and Decoder – JavaScript escape()',
    description: 'Encode text the way JavaScript’s escape() does, with %XX and %uXXXX, and decode it back.',
    keywords: ['JavaScript escape', 'unescape', 'escape encoder', '%u encoding'],
  },
  decode: {
    placeholder: 'Saisissez la chaîne échappée, p. ex. %u4F60%u597D…',
    failure: 'Échec du décodage : ce n’est pas une chaîne échappée valide',
  },
} satisfies Texts;
