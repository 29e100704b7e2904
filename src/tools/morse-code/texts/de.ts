import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Morsecode – übersetzen und anhören',
    description: 'Wandeln Sie Text in Morsecode um oder Morsecode in Text und spielen Sie ihn als Ton ab.',
    keywords: ['Morsecode übersetzen', 'Morsealphabet', 'Text in Morsecode', 'Morsecode anhören'],
  },
  encode: {
    label: 'Text → Morse',
    heading: 'Morsecode',
  },
  decode: {
    label: 'Morse → Text',
    inputLabel: 'Eingabe von Morse-Code',
    placeholder: 'Morsecode eingeben, z. B. .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: 'Decodierte Text',
    failure: 'Decodierung fehlgeschlagen: ungültiger Morse-Code',
  },
  play: 'Abspielen',
  stop: 'Stoppen',
} satisfies Texts;
