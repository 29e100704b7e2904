import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Ocultação de dados e colagem de fotografias',
    description: 'Tape dados privados, adicione um texto como marca de água ou junte capturas de ecrã numa só imagem.',
  },
} satisfies Texts;
