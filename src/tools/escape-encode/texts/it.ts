import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape Encoder and Decoder – JavaScript escape()',
    description: 'Encode text the way JavaScript’s escape() does, with %XX and %uXXXX, and decode it back.',
    keywords: ['JavaScript escape', 'unescape', 'escape encoder', '%u encoding'],
  },
  decode: {
    placeholder: 'Inserisci la stringa con escape, ad es. %u4F60%u597D…',
    failure: 'Decodifica non riuscita: la stringa con escape non è valida',
  },
} satisfies Texts;
