import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador e descodificador de URL – Codificação percentual',
    description:
      'Codifique carateres especiais para os usar num URL ou descodifique um texto com codificação percentual.',
    keywords: ['codificar URL', 'descodificar URL', 'codificação percentual', 'encodeURIComponent'],
  },
  encode: {
    placeholder: 'Introduza o texto ou URL a codificar…',
  },
  decode: {
    placeholder: 'Introduza a cadeia com codificação URL a descodificar…',
  },
  failure: 'Não foi possível converter: o formato de entrada não é válido',
} satisfies Texts;
