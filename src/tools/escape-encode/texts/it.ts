import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codifica e decodifica escape – escape() di JavaScript',
    description: 'Codifica un testo in %XX e %uXXXX come fa la funzione escape() di JavaScript, o decodificalo.',
    keywords: ['escape JavaScript', 'unescape', 'sequenze di escape', 'codifica %u'],
  },
  decode: {
    placeholder: 'Inserisci la stringa con escape, ad es. %u4F60%u597D…',
    failure: 'Decodifica non riuscita: la stringa con escape non è valida',
  },
} satisfies Texts;
