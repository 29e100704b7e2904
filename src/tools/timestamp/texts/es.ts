import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de marcas de tiempo – De Unix a fecha y viceversa',
    description: 'Convierte marcas de tiempo Unix en fechas y fechas en marcas de tiempo, en segundos o milisegundos.',
    keywords: ['marca de tiempo Unix', 'conversor de timestamp', 'conversor epoch', 'timestamp a fecha'],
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
