import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formattatore CSS – Formatta e minimizza',
    description: 'Formatta il CSS con un’indentazione ordinata o minimizzalo. Il codice resta sul tuo dispositivo.',
    keywords: ['formattatore CSS', 'formattare CSS', 'minimizzare CSS', 'indentare CSS'],
  },
  inputLabel: 'inserisci CSS',
  placeholder: 'Incolla qui il tuo codice CSS...',
  blankInput: 'Inserisci del CSS',
} satisfies Texts;
