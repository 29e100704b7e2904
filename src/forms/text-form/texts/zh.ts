import type {Texts} from './en.ts';

export default {
  cutAtLimit: '只保留了前 {limit} 个字符。',
  tooDeep: '数据嵌套层级过深',
  tooLong: '结果过大',
} satisfies Texts;
