import type {Texts} from './en.ts';

export default {
  cutAtLimit: 'Seuls les {limit} premiers caractères ont été conservés.',
  tooDeep: 'Les données sont trop profondément imbriquées',
  tooLong: 'Le résultat serait trop volumineux',
} satisfies Texts;
