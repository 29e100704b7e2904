import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Morsecode – übersetzen und anhören',
    description: 'Wandeln Sie Text in Morsecode um oder Morsecode in Text und spielen Sie ihn als Ton ab.',
    keywords: ['Morsecode übersetzen', 'Morsealphabet', 'Text in Morsecode', 'Morsecode anhören'],
  },
} satisfies Texts;
