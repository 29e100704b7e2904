import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Timestamp Converter – Unix Time to Date and Back',
    description: 'Turn Unix timestamps into dates and dates into timestamps, in seconds or milliseconds.',
    keywords: ['Unix timestamp', 'timestamp converter', 'epoch converter', 'timestamp to date'],
  },
  clock: {
    label: 'Marcaje Unix actual',
    waiting: 'Leyendo la hora del dispositivo',
  },
  toDate: {
    heading: 'Timestamp → Fecha',
    placeholder: 'Introduzca marcaje (segundos o ms)',
    localTime: 'Hora local',
    failure: 'Timestamp inválido',
  },
  toTimestamp: {
    heading: 'Fecha → Timestamp',
    seconds: 'segundos',
    milliseconds: 'milisegundos',
    failure: 'Formato de fecha inválido — use YYYY-MM-DD HH:mm:ss',
  },
  hint: 'Se actualiza automáticamente mientras escribes',
} satisfies Texts;
