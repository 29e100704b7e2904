import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de marcas de tiempo – De Unix a fecha y viceversa',
    description: 'Convierte marcas de tiempo Unix en fechas y fechas en marcas de tiempo, en segundos o milisegundos.',
    keywords: ['marca de tiempo Unix', 'conversor de timestamp', 'conversor epoch', 'timestamp a fecha'],
  },
} satisfies Texts;
