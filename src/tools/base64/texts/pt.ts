import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador e descodificador Base64 – Compatível com Unicode',
    description:
      'Codifique e descodifique texto em Base64, incluindo emojis e outros carateres Unicode. Tudo é feito no seu dispositivo.',
    keywords: ['codificar Base64', 'descodificar Base64', 'texto para Base64', 'Base64 para texto'],
  },
  decode: {
    inputLabel: 'Cadeia Base64',
    placeholder: 'Introduza a cadeia Base64 a descodificar…',
    failure: 'Não foi possível descodificar: a cadeia Base64 não é válida',
  },
} satisfies Texts;
