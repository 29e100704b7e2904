import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Verifica regex – Le corrispondenze mentre scrivi',
    description: 'Prova un’espressione regolare sul tuo testo e guarda ogni corrispondenza evidenziata mentre scrivi.',
    keywords: ['verifica regex', 'espressione regolare', 'corrispondenze regex', 'testare regex'],
  },
} satisfies Texts;
