import type {Texts} from './en.ts';

export default {
  head: {
    title: '正则测试器 – 实时高亮匹配结果',
    description: '用自己的文本测试正则表达式，边输入边查看高亮的匹配结果。',
    keywords: ['正则测试', '正则表达式', '正则匹配', 'regex'],
  },
} satisfies Texts;
