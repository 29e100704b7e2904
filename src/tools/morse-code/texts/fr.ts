import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Code Morse – Traduire et écouter',
    description: 'Convertissez du texte en morse et inversement, puis écoutez le signal.',
    keywords: ['code Morse', 'traducteur morse', 'texte en morse', 'écouter du morse'],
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
