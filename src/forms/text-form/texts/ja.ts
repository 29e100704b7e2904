import type {Texts} from './en.ts';

export default {
  cutAtLimit: '先頭の{limit}文字のみ取り込みました。',
  tooDeep: 'データの階層が深すぎます',
  tooLong: '結果が大きくなりすぎます',
} satisfies Texts;
