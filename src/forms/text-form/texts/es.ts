import type {Texts} from './en.ts';

/**
 * `tooDeep` answers for JSON and XML alike, so it names neither.
 */
export default {
  cutAtLimit: 'Aquí caben como máximo {limit} caracteres. Lo que pase de ahí se omite.',
  tooDeep: 'Los datos tienen demasiados niveles de anidamiento',
  tooLong: 'El resultado sería demasiado grande',
} satisfies Texts;
