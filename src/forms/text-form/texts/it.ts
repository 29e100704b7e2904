import type {Texts} from './en.ts';

export default {
  cutAtLimit: 'Sono stati mantenuti solo i primi {limit} caratteri.',
  tooDeep: 'I dati hanno troppi livelli di annidamento',
  tooLong: 'Il risultato sarebbe troppo grande',
} satisfies Texts;
