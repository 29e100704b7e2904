import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formateador de CSS – Formatea y minifica',
    description: 'Formatea CSS con una sangría limpia o minifícalo. El código no sale de tu dispositivo.',
    keywords: ['formateador de CSS', 'embellecer CSS', 'minificar CSS', 'formatear CSS'],
  },
  inputLabel: 'Input CSS',
  placeholder: 'Pega aquí tu código CSS…',
  blankInput: 'Introduzca algunos datos de CSS',
} satisfies Texts;
