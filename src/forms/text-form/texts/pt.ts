import type {Texts} from './en.ts';

export default {
  cutAtLimit: 'Só foram mantidos os primeiros {limit} carateres.',
  tooDeep: 'Os dados têm demasiados níveis de aninhamento',
  tooLong: 'O resultado seria demasiado grande',
} satisfies Texts;
