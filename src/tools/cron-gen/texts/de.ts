import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cron-Generator – Cron-Ausdrücke erstellen',
    description:
      'Wählen Sie eine Vorlage oder geben Sie einen Cron-Ausdruck ein und lesen Sie, was jedes Feld bedeutet.',
    keywords: ['Cron-Ausdruck', 'Crontab', 'Cronjob erstellen', 'Cron-Syntax'],
  },
} satisfies Texts;
