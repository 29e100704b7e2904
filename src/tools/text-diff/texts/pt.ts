import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Comparador de textos – Encontrar as diferenças',
    description: 'Compare dois textos linha a linha e veja o que foi acrescentado e o que foi removido.',
    keywords: ['comparador de textos', 'comparar textos', 'diff de texto', 'encontrar diferenças'],
  },
} satisfies Texts;
