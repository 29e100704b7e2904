import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL Encoder and Decoder – Percent-Encoding',
    description: 'Encode special characters for use in a URL, or decode percent-encoded text.',
    keywords: ['URL encoder', 'URL decoder', 'percent-encoding', 'encodeURIComponent'],
  },
  encode: {
    placeholder: 'Saisissez le texte ou l’URL à encoder…',
  },
  decode: {
    placeholder: 'Saisissez la chaîne encodée pour URL à décoder…',
  },
  failure: 'Échec de la conversion : format de saisie non valide',
} satisfies Texts;
