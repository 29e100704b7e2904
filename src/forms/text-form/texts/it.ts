import type {Texts} from './en.ts';

/**
 * `cutAtLimit` can stay visible after the field has room again.
 */
export default {
  cutAtLimit: 'Questo campo accetta al massimo {limit} caratteri. Il resto viene ignorato.',
  tooDeep: 'I dati hanno troppi livelli di annidamento',
  tooLong: 'Il risultato sarebbe troppo grande',
} satisfies Texts;
