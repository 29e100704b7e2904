import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador e descodificador de URL – Codificação percentual',
    description:
      'Codifique carateres especiais para os usar num URL ou descodifique um texto com codificação percentual.',
    keywords: ['codificar URL', 'descodificar URL', 'codificação percentual', 'encodeURIComponent'],
  },
} satisfies Texts;
