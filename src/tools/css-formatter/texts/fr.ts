import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Mise en forme CSS – Indenter et minifier',
    description:
      'Mettez en forme du CSS avec une indentation soignée, ou minifiez-le. Votre code reste sur votre appareil.',
    keywords: ['formater du CSS', 'indenter du CSS', 'minifier du CSS', 'formateur CSS'],
  },
  inputLabel: 'Entrer du CSS',
  placeholder: 'Collez votre code CSS ici...',
  blankInput: 'Veuillez entrer du CSS',
} satisfies Texts;
