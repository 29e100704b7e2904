const texts = {
  head: {
    title: 'Cron Generator – Build Cron Expressions',
    description: 'Pick a preset or type a cron expression and read what each field means.',
    keywords: ['cron generator', 'cron expression', 'crontab', 'cron schedule'],
  },
};

export type Texts = typeof texts;
export default texts;
