import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID 產生器 – 批次產生隨機 UUID v4',
    description: '一次產生一組或多組隨機的 UUID v4，有標準、不含連字號與大寫格式可選。',
    keywords: ['UUID 產生器', 'GUID 產生器', 'UUID v4', '隨機 UUID'],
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
