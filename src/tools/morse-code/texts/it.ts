import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codice Morse – Traduci e ascolta',
    description: 'Converti un testo in codice Morse e viceversa, poi ascolta il segnale.',
    keywords: ['codice Morse', 'traduttore Morse', 'da testo a Morse', 'alfabeto Morse audio'],
  },
} satisfies Texts;
