import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cron-Generator – Cron-Ausdrücke erstellen',
    description:
      'Wählen Sie eine Vorlage oder geben Sie einen Cron-Ausdruck ein und lesen Sie, was jedes Feld bedeutet.',
    keywords: ['Cron-Ausdruck', 'Crontab', 'Cronjob erstellen', 'Cron-Syntax'],
  },
  presetsCaption: 'Vorlagen',
  presets: {
    everyMinute: 'Jede Minute',
    everyHour: 'Jede Stunde',
    midnight: 'Jeden Tag um Mitternacht',
    dailyAtNine: 'täglich um 9 Uhr',
    mondayAtNine: 'Montag um 9 Uhr',
    firstOfMonth: 'erster Tag des Monats',
    weekdaysAtNine: 'Wochentage um 9 Uhr',
    everyFiveMinutes: 'jede 5 Minuten',
    everyThirtyMinutes: 'jede 30 Minuten',
    twiceDaily: 'um 8 Uhr und um 20 Uhr',
  },
  expression: 'Cron-Ausdruck',
  format: 'Format: Minute Stunde Tag Monat Wochentag',
  explanation: 'Erklärung',
  invalid: 'Ungültiger Cron-Ausdruck (5 Felder erforderlich)',
  minute: {every: 'jede Minute', step: 'jede {step} Minuten', at: 'auf die Minute {minute}'},
  hour: {every: 'jede Stunde', list: 'zu den Stunden {hours}', step: 'jede {step} Stunden', at: 'um {hour}:00'},
} satisfies Texts;
