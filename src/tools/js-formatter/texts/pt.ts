import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formatador de JS/HTML – Formatar e minificar',
    description: 'Formate ou minifique JavaScript e HTML. O código não sai do seu dispositivo.',
    keywords: ['formatador de JavaScript', 'formatador de HTML', 'indentar JS', 'minificar JavaScript'],
  },
  inputLabel: 'Entrada {name} Código',
  placeholder: 'Coloque o seu código {name} aqui...',
  blankInput: 'Introduza algum código',
  unchanged: 'Nenhum espaço em branco pôde ser removido com segurança. O código original é exibido.',
} satisfies Texts;
