import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape Encoder and Decoder – JavaScript escape()',
    description: 'Encode text the way JavaScript’s escape() does, with %XX and %uXXXX, and decode it back.',
    keywords: ['JavaScript escape', 'unescape', 'escape encoder', '%u encoding'],
  },
  decode: {
    placeholder: 'Introduza a cadeia com escape, p. ex. %u4F60%u597D…',
    failure: 'Não foi possível descodificar: a cadeia com escape não é válida',
  },
} satisfies Texts;
