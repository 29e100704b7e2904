import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codifica e decodifica Base64 – Con supporto Unicode',
    description:
      'Codifica un testo in Base64 e decodificalo, lettere accentate ed emoji compresi. Tutto avviene sul tuo dispositivo.',
    keywords: ['codifica Base64', 'decodifica Base64', 'da testo a Base64', 'da Base64 a testo'],
  },
  decode: {
    inputLabel: 'Stringa Base64',
    placeholder: 'Inserisci la stringa Base64 da decodificare…',
    failure: 'Decodifica non riuscita: la stringa Base64 non è valida',
  },
} satisfies Texts;
