/*
 * Spanish labels and errors for the code forms; `tooLong` states the number in `MAX_CODE_LENGTH`.
 */
import type {Texts} from './en.ts';

export default {
  modes: {format: 'Dar formato', minify: 'Minificar'},
  tooLong: 'Demasiado largo el input — máximo 200.000 caracteres',
  failed: 'Fallo en el procesamiento — comprueba tu entrada',
} satisfies Texts;
