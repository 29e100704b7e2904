import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID 生成器 – 批量生成随机 UUID v4',
    description: '一次生成一个或多个随机 UUID v4，可选标准、无连字符或大写格式。',
    keywords: ['UUID 生成器', 'GUID 生成器', 'UUID v4', '批量生成 UUID'],
  },
  heading: '生成的 UUID',
  copyAll: '全部复制',
  generating: '正在生成 UUID…',
  formats: {
    default: '标准格式',
    'no-dash': '无连字符',
    upper: '大写',
  },
  count: '生成数量：{count}',
  generate: '生成 {count} 个新 UUID',
  note: '在浏览器中使用 {call} 生成',
} satisfies Texts;
