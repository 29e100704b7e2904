import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formateador de JS/HTML – Formatea y minifica',
    description: 'Formatea o minifica JavaScript y HTML. El código no sale de tu dispositivo.',
    keywords: ['formateador de JavaScript', 'formateador de HTML', 'embellecer JS', 'minificar JavaScript'],
  },
  inputLabel: 'Entrada {name} Código',
  placeholder: 'Pega tu código {name} aquí...',
  blankInput: 'Introduce algún código',
  unchanged: 'No se pudieron eliminar espacios en blanco de forma segura. Se muestra el código original.',
} satisfies Texts;
