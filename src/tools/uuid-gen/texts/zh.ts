import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID Generator – Random v4 UUIDs in Bulk',
    description: 'Generate random version 4 UUIDs, one or many at once: with dashes, without them, or in upper case.',
    keywords: ['UUID generator', 'GUID generator', 'UUID v4', 'random UUID'],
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
