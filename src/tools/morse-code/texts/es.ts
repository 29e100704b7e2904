import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Morse Code – Translate and Listen',
    description: 'Turn text into Morse code and back, and play it as sound.',
    keywords: ['Morse code', 'Morse translator', 'text to Morse', 'Morse audio'],
  },
} satisfies Texts;
