import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Générateur cron – Créer des expressions cron',
    description: 'Choisissez un modèle ou saisissez une expression cron, et découvrez ce que signifie chaque champ.',
    keywords: ['générateur cron', 'expression cron', 'crontab', 'tâche planifiée'],
  },
} satisfies Texts;
