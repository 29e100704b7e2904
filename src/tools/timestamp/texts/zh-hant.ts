import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Timestamp Converter – Unix Time to Date and Back',
    description: 'Turn Unix timestamps into dates and dates into timestamps, in seconds or milliseconds.',
    keywords: ['Unix timestamp', 'timestamp converter', 'epoch converter', 'timestamp to date'],
  },
  clock: {
    label: '當前 Unix 時間戳',
    waiting: '正在讀取本機時間',
  },
  toDate: {
    heading: '時間戳 → 日期',
    placeholder: '輸入時間戳（秒或毫秒）',
    localTime: '當地時間',
    failure: '無效的時間戳',
  },
  toTimestamp: {
    heading: '日期 → 時間戳',
    seconds: '秒',
    milliseconds: '毫秒',
    failure: '無效的日期格式，請使用 YYYY-MM-DD HH:mm:ss',
  },
  hint: '輸入後自動轉換',
} satisfies Texts;
