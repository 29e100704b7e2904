import type {Texts} from './en.ts';

export default {
  head: {
    title: '时间戳转换 – Unix 时间戳与日期互转',
    description: '把 Unix 时间戳转为日期时间，或把日期时间转为时间戳，秒和毫秒都支持。',
    keywords: ['时间戳转换', 'Unix 时间戳', '时间戳转日期', '日期转时间戳'],
  },
  clock: {
    label: '当前 Unix 时间戳',
    waiting: '正在读取本机时间',
  },
  toDate: {
    heading: '时间戳 → 日期',
    placeholder: '输入时间戳（秒或毫秒）',
    localTime: '本地时间',
    failure: '时间戳无效，请输入整数秒或毫秒，例如 1768496400',
  },
  toTimestamp: {
    heading: '日期 → 时间戳',
    seconds: '秒',
    milliseconds: '毫秒',
    failure: '日期无效，请使用 YYYY-MM-DD HH:mm:ss 格式',
  },
  hint: '输入后自动转换',
} satisfies Texts;
