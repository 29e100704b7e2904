import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Gerador de expressões cron – Predefinições e explicações',
    description: 'Escolha uma predefinição ou escreva uma expressão cron e veja o que significa cada campo.',
    keywords: ['gerador cron', 'expressão cron', 'crontab', 'agendar tarefas'],
  },
} satisfies Texts;
