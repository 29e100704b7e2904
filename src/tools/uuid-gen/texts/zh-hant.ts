import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID Generator – Random v4 UUIDs in Bulk',
    description: 'Generate random version 4 UUIDs, one or many at once: with dashes, without them, or in upper case.',
    keywords: ['UUID generator', 'GUID generator', 'UUID v4', 'random UUID'],
  },
  heading: '生成的 UUID',
  copyAll: '全部複製',
  generating: '正在生成 UUID…',
  formats: {
    default: '標準格式',
    'no-dash': '不含連字號',
    upper: '大寫',
  },
  count: '生成數量： {count}',
  generate: '產生 {count} 個 UUID',
  note: '純前端生成，使用 {call}',
} satisfies Texts;
