import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codifica e decodifica esadecimale – Da testo a hex',
    description: 'Converti un testo in esadecimale e l’esadecimale di nuovo in testo.',
    keywords: ['codifica esadecimale', 'decodifica esadecimale', 'da testo a esadecimale', 'da esadecimale a testo'],
  },
} satisfies Texts;
