import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON Escape, Unescape and Minify',
    description: 'Escape JSON for use inside a string, turn it back, or remove all needless white space.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
  },
  escape: {
    placeholder: 'Cole o texto a que quer aplicar escape…',
  },
  unescape: {
    placeholder: 'Cole a cadeia com escape…',
  },
  compress: {
    label: 'Minificar',
    inputLabel: 'JSON a minificar',
    placeholder: 'Cole o JSON a minificar…',
  },
  failure: 'Não foi possível processar: verifique o texto',
} satisfies Texts;
