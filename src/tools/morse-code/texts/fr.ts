import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Code Morse – Traduire et écouter',
    description: 'Convertissez du texte en morse et inversement, puis écoutez le signal.',
    keywords: ['code Morse', 'traducteur morse', 'texte en morse', 'écouter du morse'],
  },
} satisfies Texts;
