import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codifica e decodifica escape – escape() di JavaScript',
    description: 'Codifica un testo in %XX e %uXXXX come fa la funzione escape() di JavaScript, o decodificalo.',
    keywords: ['escape JavaScript', 'unescape', 'sequenze di escape', 'codifica %u'],
  },
} satisfies Texts;
