/*
 * Japanese wording for the text forms' limits, checked against the English keys.
 */
import type {Texts} from './en.ts';

export default {
  cutAtLimit: '入力できるのは{limit}文字までです。超えた分は取り込まれません。',
  tooDeep: 'データの階層が深すぎます',
  tooLong: '結果が大きくなりすぎます',
} satisfies Texts;
