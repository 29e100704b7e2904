import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generatore di espressioni cron – Modelli e spiegazioni',
    description: 'Scegli un modello o scrivi un’espressione cron e scopri che cosa significa ogni campo.',
    keywords: ['generatore cron', 'espressione cron', 'crontab', 'pianificazione cron'],
  },
  presetsCaption: 'Modelli',
  presets: {
    everyMinute: 'Ogni minuto',
    everyHour: 'Ogni ora',
    midnight: 'Ogni giorno a mezzanotte',
    dailyAtNine: 'Ogni giorno alle 9',
    mondayAtNine: 'Il lunedì alle 9',
    firstOfMonth: 'Il primo del mese',
    weekdaysAtNine: 'Da lunedì a venerdì alle 9',
    everyFiveMinutes: 'Ogni 5 minuti',
    everyThirtyMinutes: 'Ogni 30 minuti',
    twiceDaily: 'Alle 8 e alle 20',
  },
  expression: 'Espressione cron',
  format: 'Formato: minuto, ora, giorno, mese, giorno della settimana',
  explanation: 'Spiegazione',
  invalid: 'Espressione cron non valida (servono 5 campi)',
  minute: {every: 'ogni minuto', step: 'ogni {step} minuti', at: 'al minuto {minute}'},
  hour: {every: 'ogni ora', list: 'nelle ore {hours}', step: 'ogni {step} ore', at: 'alle {hour}:00'},
} satisfies Texts;
