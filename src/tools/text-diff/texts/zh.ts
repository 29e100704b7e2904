import type {Texts} from './en.ts';

export default {
  head: {
    title: '文本对比 – 逐行找出两段文本的差异',
    description: '逐行对比两段文本，哪些行是新增的、哪些行被删除，一目了然。',
    keywords: ['文本对比', '文本比较', '差异对比', 'diff'],
  },
} satisfies Texts;
