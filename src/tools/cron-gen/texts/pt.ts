import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cron Generator – Build Cron Expressions',
    description: 'Build a cron expression from presets or field by field and read in plain words what it does.',
    keywords: ['cron generator', 'cron expression', 'crontab', 'cron schedule'],
  },
} satisfies Texts;
