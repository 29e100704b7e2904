/*
 * German labels for the modes, and the errors of `runFormatter`; `tooLong` repeats
 * `MAX_CODE_LENGTH`.
 */
import type {Texts} from './en.ts';

export default {
  modes: {format: 'Formatieren', minify: 'Minimieren'},
  tooLong: 'Eingabe zu lang – maximal 200.000 Zeichen',
  failed: 'Verarbeitung fehlgeschlagen – überprüfen Sie Ihre Eingabe',
} satisfies Texts;
