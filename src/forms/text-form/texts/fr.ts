import type {Texts} from './en.ts';

/**
 * `tooDeep` and `tooLong` are looked up by error code in `failureReason`.
 */
export default {
  cutAtLimit: 'Ce champ accepte {limit} caractères au maximum. Le surplus est ignoré.',
  tooDeep: 'Les données sont trop profondément imbriquées',
  tooLong: 'Le résultat serait trop volumineux',
} satisfies Texts;
