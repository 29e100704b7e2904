import type {Texts} from './en.ts';

export default {
  head: {
    title: '中国語の親族呼称 – 親戚の呼び方を調べる',
    description: '家族関係を順にたどって、その親族を中国語でどう呼ぶかを調べます。',
    keywords: ['家族関係の計算', '中国の親戚', '親戚の呼び方', '亲戚称呼'],
  },
} satisfies Texts;
