import type {Texts} from './en.ts';

export default {
  head: {
    title: '人民币大写 – 数字金额转中文大写',
    description: '输入人民币金额，得到收据、发票和合同上使用的中文大写金额。',
    keywords: ['人民币大写', '金额大写', '数字转大写', '财务大写', '大写金额转换'],
  },
  amount: '输入金额',
  example: '例如：1234.56',
  convert: '转换为大写',
  invalid: '金额只能使用数字和小数点，例如 1234.56。',
  tooLarge: '金额四舍五入后，整数部分最多 16 位。',
  privacy: '按分四舍五入，金额只在本机处理。',
} satisfies Texts;
