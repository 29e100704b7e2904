import type {Texts} from './en.ts';

export default {
  cutAtLimit: 'Este campo aceita, no máximo, {limit} carateres. O excedente é ignorado.',
  tooDeep: 'Os dados têm demasiados níveis de aninhamento',
  tooLong: 'O resultado seria demasiado grande',
} satisfies Texts;
