/** Five-field cron expressions, put into words field by field. Only the number of fields is checked. */
import texts from '#texts/tools/cron-gen';
import {fillText} from '../../lib/fill-text.ts';

export const cronPresets = [
  {label: texts.presets.everyMinute, cron: '* * * * *'},
  {label: texts.presets.everyHour, cron: '0 * * * *'},
  {label: texts.presets.midnight, cron: '0 0 * * *'},
  {label: texts.presets.dailyAtNine, cron: '0 9 * * *'},
  {label: texts.presets.mondayAtNine, cron: '0 9 * * 1'},
  {label: texts.presets.firstOfMonth, cron: '0 0 1 * *'},
  {label: texts.presets.weekdaysAtNine, cron: '0 9 * * 1-5'},
  {label: texts.presets.everyFiveMinutes, cron: '*/5 * * * *'},
  {label: texts.presets.everyThirtyMinutes, cron: '*/30 * * * *'},
  {label: texts.presets.twiceDaily, cron: '0 8,20 * * *'},
];

const weekdays = new Map([
  ['0', 'Sunday'],
  ['1', 'Monday'],
  ['2', 'Tuesday'],
  ['3', 'Wednesday'],
  ['4', 'Thursday'],
  ['5', 'Friday'],
  ['6', 'Saturday'],
  ['7', 'Sunday'],
  ['1-5', 'weekdays'],
  ['0,6', 'weekends'],
  ['*', 'any day'],
]);

/** The labels and the last three lines are English in every language. */
export function explainCron(expression: string) {
  const fields = expression.split(' ');
  if (fields.length !== 5) return texts.invalid;
  const [minute = '', hour = '', day, month, weekday = ''] = fields;
  return [
    `Minute: ${explainMinute(minute)}`,
    `Hour: ${explainHour(hour)}`,
    `Day: ${day === '*' ? 'every day' : `on day ${day} of the month`}`,
    `Month: ${month === '*' ? 'every month' : `in month ${month}`}`,
    `Weekday: ${weekdays.get(weekday) ?? weekday}`,
  ].join('\n');
}

const stepOf = (field: string) => field.split('/')[1];

function explainMinute(minute: string) {
  if (minute === '*') return texts.minute.every;
  const step = stepOf(minute);
  return step === undefined ? fillText(texts.minute.at, {minute}) : fillText(texts.minute.step, {step});
}

function explainHour(hour: string) {
  if (hour === '*') return texts.hour.every;
  if (hour.includes(',')) return fillText(texts.hour.list, {hours: hour});
  const step = stepOf(hour);
  return step === undefined ? fillText(texts.hour.at, {hour}) : fillText(texts.hour.step, {step});
}
