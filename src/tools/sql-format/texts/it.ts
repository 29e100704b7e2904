import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formattatore SQL – Query più leggibili',
    description: 'Formatta le query SQL secondo il tuo dialetto, con l’indentazione che preferisci.',
    keywords: ['formattatore SQL', 'formattare SQL', 'indentare SQL', 'query SQL leggibili'],
  },
} satisfies Texts;
