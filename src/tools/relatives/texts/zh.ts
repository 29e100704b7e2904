import type {Texts} from './en.ts';

export default {
  head: {
    title: '亲戚称呼计算器 – 这位亲戚该怎么叫',
    description: '从自己出发，一步步点选亲属关系，查出这位亲戚该怎么称呼。',
    keywords: ['亲戚称呼计算器', '亲戚关系', '亲属称谓', '亲戚怎么叫'],
  },
} satisfies Texts;
