import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generatore cron – Crea espressioni cron',
    description: 'Scegli un modello o scrivi un’espressione cron e scopri che cosa significa ogni campo.',
    keywords: ['generatore cron', 'espressione cron', 'crontab', 'pianificazione cron'],
  },
} satisfies Texts;
