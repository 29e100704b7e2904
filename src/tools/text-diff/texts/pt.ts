import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Comparador de textos – Encontrar as diferenças',
    description: 'Compare dois textos linha a linha e veja o que foi acrescentado e o que foi removido.',
    keywords: ['comparador de textos', 'comparar textos', 'diff de texto', 'encontrar diferenças'],
  },
  original: {label: 'Texto original', placeholder: 'Cole o texto original…'},
  changed: {label: 'Texto alterado', placeholder: 'Cole o texto alterado…'},
  hint: 'A comparação é atualizada assim que um dos textos muda.',
  clearBoth: 'Limpar ambos',
  tooManyLines: 'Cada texto pode ter até 1000 linhas.',
} satisfies Texts;
