import type {Texts} from './en.ts';

export default {
  cutAtLimit: '先頭の{limit}文字のみ取り込みました。',
  tooDeep: 'データの階層が深すぎます',
  tooLong: '結果が大きくなりすぎます',
  staysOnDevice: 'すべてブラウザ内で処理し、ファイルは外部に送信しません。',
} satisfies Texts;
