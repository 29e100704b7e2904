import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codifica e decodifica UTF-8 – Da testo a byte',
    description: 'Visualizza in esadecimale i byte UTF-8 di un testo o riconverti i byte esadecimali in testo.',
    keywords: ['codifica UTF-8', 'decodifica UTF-8', 'da testo a byte', 'UTF-8 esadecimale'],
  },
} satisfies Texts;
