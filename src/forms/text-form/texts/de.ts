/*
 * German wording for the length notice and the two conversion limits.
 */
import type {Texts} from './en.ts';

/**
 * `fillText` replaces `{limit}` with the formatted number.
 */
export default {
  cutAtLimit: 'Hier passen höchstens {limit} Zeichen hinein. Was darüber hinausgeht, wird weggelassen.',
  tooDeep: 'Die Daten sind zu tief verschachtelt',
  tooLong: 'Das Ergebnis wäre zu groß',
} satisfies Texts;
