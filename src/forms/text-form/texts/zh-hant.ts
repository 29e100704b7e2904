import type {Texts} from './en.ts';

export default {
  cutAtLimit: '最多可輸入 {limit} 個字元，超出的部分不會保留。',
  tooDeep: '資料的巢狀層級過深',
  tooLong: '結果過大',
} satisfies Texts;
