import type {Texts} from './en.ts';

export default {
  cutAtLimit: 'Nur die ersten {limit} Zeichen wurden übernommen.',
  tooDeep: 'Die Daten sind zu tief verschachtelt',
  tooLong: 'Das Ergebnis wäre zu groß',
} satisfies Texts;
