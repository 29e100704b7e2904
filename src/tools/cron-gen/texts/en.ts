const texts = {
  head: {
    title: 'Cron Generator – Build Cron Expressions',
    description: 'Pick a preset or type a cron expression and read what each field means.',
    keywords: ['cron generator', 'cron expression', 'crontab', 'cron schedule'],
  },
  presetsCaption: 'Presets',
  presets: {
    everyMinute: 'Every minute',
    everyHour: 'Every hour',
    midnight: 'Daily at midnight',
    dailyAtNine: 'Daily at 9 AM',
    mondayAtNine: 'Mondays at 9 AM',
    firstOfMonth: 'First day of the month',
    weekdaysAtNine: 'Weekdays at 9 AM',
    everyFiveMinutes: 'Every 5 minutes',
    everyThirtyMinutes: 'Every 30 minutes',
    twiceDaily: 'At 8 AM and 8 PM',
  },
  expression: 'Cron expression',
  format: 'Format: minute hour day month weekday',
  explanation: 'Explanation',
  invalid: 'Invalid cron expression (5 fields required)',
  minute: {every: 'every minute', step: 'every {step} minutes', at: 'at minute {minute}'},
  hour: {every: 'every hour', list: 'at {hours}', step: 'every {step} hours', at: 'at {hour}:00'},
};

export type Texts = typeof texts;
export default texts;
