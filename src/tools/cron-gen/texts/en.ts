const texts = {
  head: {
    title: 'Cron Generator – Build Cron Expressions',
    description: 'Build a cron expression from presets or field by field and read in plain words what it does.',
    keywords: ['cron generator', 'cron expression', 'crontab', 'cron schedule'],
  },
};

export type Texts = typeof texts;
export default texts;
