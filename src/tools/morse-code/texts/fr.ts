import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Morse Code – Translate and Listen',
    description: 'Turn text into Morse code and back, and play it as sound.',
    keywords: ['Morse code', 'Morse translator', 'text to Morse', 'Morse audio'],
  },
  encode: {
    label: 'Texte → Morse',
    heading: 'Code Morse',
  },
  decode: {
    label: 'Morse → Texte',
    inputLabel: 'Code Morse à décoder',
    placeholder: 'Saisissez du code Morse, p. ex. .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: 'Texte décodé',
    failure: 'Échec du décodage : ce n’est pas du code Morse valide',
  },
  play: 'Écouter',
  stop: 'Arrêter',
} satisfies Texts;
