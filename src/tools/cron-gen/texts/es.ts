import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generador de expresiones cron – Plantillas y explicaciones',
    description: 'Elige una plantilla o escribe una expresión cron y consulta qué significa cada campo.',
    keywords: ['generador cron', 'expresión cron', 'crontab', 'programar tareas'],
  },
} satisfies Texts;
