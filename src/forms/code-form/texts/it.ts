/*
 * Italian labels and errors for the code forms; the limit is written out by hand.
 */
import type {Texts} from './en.ts';

export default {
  modes: {format: 'Formatta', minify: 'Minimizza'},
  tooLong: 'Input troppo lungo — massimo 200.000 caratteri',
  failed: "El processo è fallito — controlla l'input",
} satisfies Texts;
