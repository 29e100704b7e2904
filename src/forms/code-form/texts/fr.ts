/*
 * French labels and errors for the code forms; `failed` yields to a formatter's own
 * `describeFailure`.
 */
import type {Texts} from './en.ts';

export default {
  modes: {format: 'Mettre en forme', minify: 'Minifier'},
  tooLong: 'Entrée trop longue — maximum 200 000 caractères',
  failed: 'Erreur de traitement — vérifiez votre entrée',
} satisfies Texts;
