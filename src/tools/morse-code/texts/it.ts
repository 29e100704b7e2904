import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codice Morse – Traduci e ascolta',
    description: 'Converti un testo in codice Morse e viceversa, poi ascolta il segnale.',
    keywords: ['codice Morse', 'traduttore Morse', 'da testo a Morse', 'alfabeto Morse audio'],
  },
  encode: {
    label: 'Testo → Morse',
    heading: 'Codice Morse',
  },
  decode: {
    label: 'Morse → Testo',
    inputLabel: 'Codice Morse da decodificare',
    placeholder: 'Inserisci il codice Morse, ad es. .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: 'Testo decodificato',
    failure: 'Decodifica non riuscita: il codice Morse non è valido',
  },
  play: 'Riproduci',
  stop: 'Ferma',
} satisfies Texts;
