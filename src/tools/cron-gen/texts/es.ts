import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generador de expresiones cron – Plantillas y explicaciones',
    description: 'Elige una plantilla o escribe una expresión cron y consulta qué significa cada campo.',
    keywords: ['generador cron', 'expresión cron', 'crontab', 'programar tareas'],
  },
  presetsCaption: 'Plantillas',
  presets: {
    everyMinute: 'Cada minuto',
    everyHour: 'Cada hora',
    midnight: 'Cada día a medianoche',
    dailyAtNine: 'Cada día a las 9:00',
    mondayAtNine: 'Los lunes a las 9:00',
    firstOfMonth: 'El día 1 de cada mes',
    weekdaysAtNine: 'Entre semana a las 9:00',
    everyFiveMinutes: 'Cada 5 minutos',
    everyThirtyMinutes: 'Cada 30 minutos',
    twiceDaily: 'A las 8:00 y a las 20:00',
  },
  expression: 'Expresión cron',
  format: 'Formato: minuto, hora, día, mes, día de la semana',
  explanation: 'Explicación',
  invalid: 'Expresión cron no válida (se necesitan 5 campos)',
  minute: {every: 'cada minuto', step: 'cada {step} minutos', at: 'en el minuto {minute}'},
  hour: {every: 'cada hora', list: 'en las horas {hours}', step: 'cada {step} horas', at: 'a las {hour}:00'},
} satisfies Texts;
