import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL Encoder and Decoder – Percent-Encoding',
    description: 'Encode special characters for use in a URL, or decode percent-encoded text.',
    keywords: ['URL encoder', 'URL decoder', 'percent-encoding', 'encodeURIComponent'],
  },
  encode: {
    placeholder: 'Introduza o texto ou URL a codificar…',
  },
  decode: {
    placeholder: 'Introduza a cadeia com codificação URL a descodificar…',
  },
  failure: 'Não foi possível converter: o formato de entrada não é válido',
} satisfies Texts;
