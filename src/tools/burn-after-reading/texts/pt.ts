import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Mensagem de leitura única',
    description: 'Partilhe um texto através de uma ligação encriptada que só abre uma vez, no prazo de cinco minutos.',
    keywords: [
      'segredo de leitura única',
      'mensagem de leitura única',
      'partilha temporária de texto',
      'nota que se autodestrói',
      'destruir depois de ler',
      'código curto',
    ],
  },
} satisfies Texts;
