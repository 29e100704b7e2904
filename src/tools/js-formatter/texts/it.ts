import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formattatore JS/HTML – Formatta e minimizza',
    description: 'Formatta o minimizza JavaScript e HTML. Il codice resta sul tuo dispositivo.',
    keywords: ['formattare JavaScript', 'formattare HTML', 'indentare JS', 'minimizzare JavaScript'],
  },
  inputLabel: 'Input {name} Codice',
  placeholder: 'Inserisci qui il tuo codice {name}...',
  blankInput: 'Inserisci del codice',
  unchanged: 'Non è possibile rimuovere spazi vuoti. Il codice originale viene mostrato',
} satisfies Texts;
