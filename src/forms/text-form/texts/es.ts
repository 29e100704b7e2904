import type {Texts} from './en.ts';

export default {
  cutAtLimit: 'Solo se han conservado los primeros {limit} caracteres.',
  tooDeep: 'Los datos tienen demasiados niveles de anidamiento',
  tooLong: 'El resultado sería demasiado grande',
} satisfies Texts;
