import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Générateur d’expressions cron – Modèles et explications',
    description: 'Choisissez un modèle ou saisissez une expression cron, et découvrez ce que signifie chaque champ.',
    keywords: ['générateur cron', 'expression cron', 'crontab', 'tâche planifiée'],
  },
  presetsCaption: 'Modèles',
  presets: {
    everyMinute: 'Chaque minute',
    everyHour: 'Chaque heure',
    midnight: 'Chaque jour à minuit',
    dailyAtNine: 'Chaque jour à 9\u00A0h',
    mondayAtNine: 'Le lundi à 9\u00A0h',
    firstOfMonth: 'Le 1er du mois',
    weekdaysAtNine: 'En semaine à 9\u00A0h',
    everyFiveMinutes: 'Toutes les 5 minutes',
    everyThirtyMinutes: 'Toutes les 30 minutes',
    twiceDaily: 'À 8\u00A0h et à 20\u00A0h',
  },
  expression: 'Expression cron',
  format: 'Format\u00A0: minute, heure, jour, mois, jour de la semaine',
  explanation: 'Explication',
  invalid: 'Expression cron non valide (5 champs requis)',
  minute: {every: 'chaque minute', step: 'toutes les {step} minutes', at: 'à la minute {minute}'},
  hour: {every: 'chaque heure', list: 'aux heures {hours}', step: 'toutes les {step} heures', at: 'à {hour}:00'},
} satisfies Texts;
