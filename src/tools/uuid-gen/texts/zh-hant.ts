import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID 產生器 – 批次產生隨機 UUID v4',
    description: '一次產生一組或多組隨機的 UUID v4，有標準、不含連字號與大寫格式可選。',
    keywords: ['UUID 產生器', 'GUID 產生器', 'UUID v4', '隨機 UUID'],
  },
} satisfies Texts;
