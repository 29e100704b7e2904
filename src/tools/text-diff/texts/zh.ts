import type {Texts} from './en.ts';

export default {
  head: {
    title: '文本对比 – 逐行找出两段文本的差异',
    description: '逐行对比两段文本，哪些行是新增的、哪些行被删除，一目了然。',
    keywords: ['文本对比', '文本比较', '差异对比', 'diff'],
  },
  original: {label: '原始文本', placeholder: '粘贴原始文本…'},
  changed: {label: '修改后的文本', placeholder: '粘贴修改后的文本…'},
  hint: '任一侧修改后，对比结果会自动更新。',
  clearBoth: '全部清空',
  tooManyLines: '每侧最多支持 1,000 行。',
} satisfies Texts;
