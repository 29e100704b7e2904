import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador de sequências de escape – escape() do JavaScript',
    description: 'Codifique texto como a função escape() do JavaScript, com %XX e %uXXXX, e descodifique-o.',
    keywords: ['escape do JavaScript', 'unescape', 'sequências de escape', 'codificação %u'],
  },
} satisfies Texts;
