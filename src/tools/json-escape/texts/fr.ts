import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON Escape, Unescape and Minify',
    description: 'Escape JSON for use inside a string, turn it back, or remove all needless white space.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
  },
  escape: {
    placeholder: 'Collez le texte à échapper…',
  },
  unescape: {
    placeholder: 'Collez la chaîne échappée…',
  },
  compress: {
    label: 'Minifier',
    inputLabel: 'JSON à minifier',
    placeholder: 'Collez le JSON à minifier…',
  },
  failure: 'Échec du traitement : vérifiez votre saisie',
} satisfies Texts;
