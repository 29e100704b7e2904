import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Morse Code – Translate and Listen',
    description: 'Turn text into Morse code and back, and play it as sound.',
    keywords: ['Morse code', 'Morse translator', 'text to Morse', 'Morse audio'],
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
