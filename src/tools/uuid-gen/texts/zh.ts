import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID 生成器 – 批量生成随机 UUID v4',
    description: '一次生成一个或多个随机 UUID v4，可选标准、无连字符或大写格式。',
    keywords: ['UUID 生成器', 'GUID 生成器', 'UUID v4', '批量生成 UUID'],
  },
} satisfies Texts;
