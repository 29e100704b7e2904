import type {Texts} from './en.ts';

export default {
  cutAtLimit: '最多可输入 {limit} 个字符，超出部分不会保留。',
  tooDeep: '数据嵌套层级过深',
  tooLong: '结果过大',
} satisfies Texts;
