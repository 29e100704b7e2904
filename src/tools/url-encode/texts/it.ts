import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL Encoder and Decoder – Percent-Encoding',
    description: 'Encode special characters for use in a URL, or decode percent-encoded text.',
    keywords: ['URL encoder', 'URL decoder', 'percent-encoding', 'encodeURIComponent'],
  },
  encode: {
    placeholder: 'Inserisci il testo o l’URL da codificare…',
  },
  decode: {
    placeholder: 'Inserisci la stringa con codifica URL da decodificare…',
  },
  failure: 'Conversione non riuscita: il formato non è valido',
} satisfies Texts;
