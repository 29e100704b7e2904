import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador de sequências de escape – escape() do JavaScript',
    description: 'Codifique texto tal como faz a função escape() do JavaScript, com %XX e %uXXXX, e descodifique-o.',
    keywords: ['escape do JavaScript', 'unescape', 'sequências de escape', 'codificação %u'],
  },
  decode: {
    placeholder: 'Introduza a cadeia com escape, p. ex., %u4F60%u597D…',
    failure: 'Não foi possível descodificar: a cadeia com escape não é válida',
  },
} satisfies Texts;
