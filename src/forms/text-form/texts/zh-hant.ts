import type {Texts} from './en.ts';

export default {
  cutAtLimit: '只保留了前 {limit} 個字元。',
  tooDeep: '資料的巢狀層級過深',
  tooLong: '結果過大',
} satisfies Texts;
