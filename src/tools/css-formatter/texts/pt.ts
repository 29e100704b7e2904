import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formatador de CSS – Formatar e minificar',
    description: 'Formate CSS com uma indentação cuidada ou minifique-o. O código não sai do seu dispositivo.',
    keywords: ['formatador de CSS', 'indentar CSS', 'minificar CSS', 'formatar CSS'],
  },
  inputLabel: 'Input CSS',
  placeholder: 'Colar o seu código CSS aqui...',
  blankInput: 'Introduza algum código CSS',
} satisfies Texts;
