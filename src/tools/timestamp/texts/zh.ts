import type {Texts} from './en.ts';

export default {
  head: {
    title: '时间戳转换 – Unix 时间戳与日期互转',
    description: '把 Unix 时间戳转为日期时间，或把日期时间转为时间戳，秒和毫秒都支持。',
    keywords: ['时间戳转换', 'Unix 时间戳', '时间戳转日期', '日期转时间戳'],
  },
} satisfies Texts;
