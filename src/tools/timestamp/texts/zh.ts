import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Timestamp Converter – Unix Time to Date and Back',
    description: 'Turn Unix timestamps into dates and dates into timestamps, in seconds or milliseconds.',
    keywords: ['Unix timestamp', 'timestamp converter', 'epoch converter', 'timestamp to date'],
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
