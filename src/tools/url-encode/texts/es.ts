import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL Encoder and Decoder – Percent-Encoding',
    description: 'Encode special characters for use in a URL, or decode percent-encoded text.',
    keywords: ['URL encoder', 'URL decoder', 'percent-encoding', 'encodeURIComponent'],
  },
  encode: {
    placeholder: 'Escribe el texto o la URL que quieres codificar…',
  },
  decode: {
    placeholder: 'Pega la cadena con codificación URL que quieres decodificar…',
  },
  failure: 'No se ha podido convertir: el formato de entrada no es válido',
} satisfies Texts;
