import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Gerador de expressões cron – Modelos e explicações',
    description: 'Escolha um modelo ou escreva uma expressão cron e veja o que significa cada campo.',
    keywords: ['gerador cron', 'expressão cron', 'crontab', 'agendar tarefas'],
  },
  presetsCaption: 'Modelos',
  presets: {
    everyMinute: 'A cada minuto',
    everyHour: 'A cada hora',
    midnight: 'Todos os dias à meia-noite',
    dailyAtNine: 'Todos os dias às 9h',
    mondayAtNine: 'Segundas às 9h',
    firstOfMonth: 'Primeiro dia do mês',
    weekdaysAtNine: 'Dias úteis às 9h',
    everyFiveMinutes: 'A cada 5 minutos',
    everyThirtyMinutes: 'A cada 30 minutos',
    twiceDaily: 'Às 8h e às 20h',
  },
  expression: 'Expressão cron',
  format: 'Formato: minuto, hora, dia, mês, dia da semana',
  explanation: 'Explicação',
  invalid: 'Expressão cron inválida (são necessários 5 campos)',
  minute: {every: 'a cada minuto', step: 'a cada {step} minutos', at: 'ao minuto {minute}'},
  hour: {every: 'a cada hora', list: 'nas horas {hours}', step: 'a cada {step} horas', at: 'às {hour}:00'},
} satisfies Texts;
