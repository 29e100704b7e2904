import {expect, test} from 'vitest';
import {explainCron} from './cron.ts';

test.each([
  ['* * * * *', 'every minute|every hour|every day|every month|any day'],
  ['*/15 */2 * * 1-5', 'every 15 minutes|every 2 hours|every day|every month|weekdays'],
  ['0,30 0,12/2 1 6 7', 'at minute 0,30|at 0,12/2|on day 1 of the month|in month 6|Sunday'],
  ['5/ 9 * * 3', 'every  minutes|at 9:00|every day|every month|Wednesday'],
  [' 99 $& * constructor', 'at minute |at 99:00|on day $& of the month|every month|constructor'],
])('explains %j', (expression, expected) => {
  const [minute, hour, day, month, weekday] = expected.split('|');
  expect(explainCron(expression)).toBe(
    `Minute: ${minute}\nHour: ${hour}\nDay: ${day}\nMonth: ${month}\nWeekday: ${weekday}`,
  );
});

test.each(['', '0 9 * *', '0 0 9 * * *', '0 9 * * * ', '0\t9 * * *'])('%j does not have five fields', (expression) =>
  expect(explainCron(expression)).toBe('Invalid cron expression (5 fields required)'),
);
