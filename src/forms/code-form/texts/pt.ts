/*
 * Portuguese labels and errors for the code forms; `modes` is keyed by `CodeMode`.
 */
import type {Texts} from './en.ts';

export default {
  modes: {format: 'Formatar', minify: 'Minificar'},
  tooLong: 'Entrada demasiado longa — máximo 200.000 carateres',
  failed: 'Processamento falhou — verifique a sua entrada',
} satisfies Texts;
