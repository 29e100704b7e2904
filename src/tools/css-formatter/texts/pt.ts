import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formatador de CSS – Formatar e minificar',
    description: 'Formate CSS com uma indentação cuidada ou minifique-o. O código não sai do seu dispositivo.',
    keywords: ['formatador de CSS', 'indentar CSS', 'minificar CSS', 'formatar CSS'],
  },
} satisfies Texts;
